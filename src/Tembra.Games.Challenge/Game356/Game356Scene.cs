/*
 * Builds a storybook that holds the timeline until the child taps it, then turns the page, reads
 * it aloud and asks about it. Each round has a question that asks for the tap, a page section to
 * jump to and a reminder for an idle child. The book script steps through the page and reminder
 * times with a single index, so both lists must follow the order of the rounds.
 */
namespace Tembra.Games.Challenge.Game356;

/// <summary>
/// In the magic forest, the child turns the pages of the story of Dragon's party, and answers a question on each.
/// </summary>
public sealed class Game356Scene() : ChallengeScene(356, Setting.MagicalForest, new Tales(level: 4))
{
    private static readonly Vector2 Middle = new(0, 1.7f);
    private static readonly Vector2 PageCorner = Middle + new Vector2(3.7f, -1.7f);
    private static readonly Line Open = new("Tap the book to open it.", "Toca el libro para abrirlo.");
    private static readonly Line TurnPage = new(
        "Tap the book to turn the page.",
        "Toca el libro para pasar la página."
    );

    protected override Line Story => new("I found a magic storybook!", "¡Encontré un libro mágico de cuentos!");
    protected override int RoundCount => Tales.DragonsParty.Count;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_356_Override());
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                OnHue = Holders.Gem,
                Size = new(2.8f),
                Layout = Layout.Ground(-3.7f),
                Mark = Marks.Star,
                MarkGlitters = true,
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.25f, size: 1.2f);
        stage.Every(round => round.Correct.After).Signal(game.deactivateParticleeffect);

        var book = new PictureBook(stage, Middle, Icon, Hue.Green).OnShelf();
        var pages = stage.Each(round => stage.AskAfterActivity(round));
        var reminders = stage.Each(round => round.Section("reminder to turn the page"));
        // The cover gives up its own collider, and one box over the whole book takes the taps. The
        // script switches that box on and off through the book's owner, so it must sit there.
        book.Cover.Require<Collider>().Enabled = false;
        book.Owner.Add(new BoxCollider { Size = new Vector2(8.2f, 3.9f) });
        // After 10 idle seconds the script jumps to the reminder of the page that is still to
        // come. The index moves on with a tap, not with a reminder.
        var script = book.Owner.Add(
            new Game_356_Book_Script
            {
                new_page_time = [.. pages.Select(page => page.Start)],
                prompt_time = [.. reminders.Select(reminder => reminder.Start)],
                wait_time = 10,
                audio_to_play = Sounds.PageTurn,
            }
        );

        foreach (var (round, page, reminder) in stage.Rounds.Zip(pages, reminders))
        {
            book.AddSpread(round.Lesson.Shown[0], round.Lesson.Passage!, Tales.DragonsParty[round.Index].Told?.Picture);
            // The same request is spoken in the question and in the reminder: to open the book in
            // round 1, and to turn the page from round 2 on.
            Steps
                .Together([round.Question.Speech, reminder.Speech])
                .Say(round.Number == 1 ? Open : TurnPage)
                .Effect(Fx.Sparkle, PageCorner);
            // The reminder ends by waiting again, so it can repeat for as long as the child stays
            // idle.
            round.Question.End = reminder.End = script.wait_for_input;
            // Waiting for the turn keeps the passage from being read over a moving page.
            page.Before.Signal(() => book.TurnTo(round.Number)).Wait(PictureBook.TurnTime).Say(round.Lesson.Passage!);
            page.Before.Signal(() => book.KeepsSecret(round.Number, round.Lesson.Shown[0]), "keep the answer secret");
            round.FillsGap(() => book.Tells(round.Number), at: book.PictureOf(round.Number));
            // The tap on the book counts as due while waitfortouch is true. It is false again
            // while a reminder plays.
            stage.ComesFirst(round, [Move.Tap(book.Owner)], () => script.waitfortouch);
        }
    }
}
