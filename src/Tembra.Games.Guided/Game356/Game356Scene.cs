/*
 * Stages a storybook game in which the child taps through a spread before each question. Every
 * round has a section for turning the page, one for reading it and a reminder for each, and the
 * controller receives their start times. A section ends by starting the book timer, which pauses
 * the timeline. A tap, or the timeout, then moves on to the next section or to the question. The
 * right answer finally completes the picture on its spread.
 */
namespace Tembra.Games.Guided.Game356;

/// <summary>
/// In the magic forest, the child turns the pages of a storybook, and each right answer joins its page's picture.
/// </summary>
public sealed class Game356Scene() : GuidedScene(356, Setting.MagicalForest, new StoryQuestions(level: 4))
{
    private static readonly Vector2 Middle = new(0, 1.7f);
    private static readonly Line Open = new("Tap the book to open it.", "Toca el libro para abrirlo.");
    private static readonly Line TurnPage = new(
        "Tap the book to turn the page.",
        "Toca el libro para pasar la página."
    );
    private static readonly Line Ready = new(
        "Tap the book when you are ready for my question.",
        "Toca el libro para oír mi pregunta."
    );

    public override Sprite Icon => Pictures.Book;
    protected override Line Story => new("I found a magic storybook!", "¡Encontré un libro mágico de cuentos!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rig.LipSync = new GP_Game_356CharacterAnimator();
        var (book, answer) = (
            new PictureBook(stage, Middle, Pictures.Unicorn, Hue.Purple).OnShelf(),
            new Delivery(stage)
        );
        // The reminders follow the order of the sections they belong to, since the controller uses
        // one index for both lists: 0 while the page is to be turned, 1 while the question is
        // awaited.
        var pages = stage.Each(round =>
            (
                Turning: round.Section("turn the page"),
                Reading: round.Section("read the page"),
                Reminders: (Section[])[round.Section("still to be turned"), round.Section("still to be asked")]
            )
        );
        // Created after the pages, whose start times it needs, and before the tap handler and the
        // endings, which call it.
        var game = stage.Controller(
            new GP_Game_356ChallengeController
            {
                bookIntro =
                [
                    .. pages.Select(page => new BookIntro(
                        [page.Turning.Start, page.Reading.Start],
                        [.. page.Reminders.Select(reminder => reminder.Start)]
                    )),
                ],
                introPromptAudioSource = stage.Rig.Sfx,
                birdOption = answer.Load,
            }
        );
        stage.Options(
            new()
            {
                OnHue = Holders.Gem,
                Size = new(2.8f),
                Layout = Layout.Ground(y: -3.7f),
                Children = OptionStyle.Cards,
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.75f, size: 1.6f);
        // The cover's own collider is turned off so that it does not compete with the wide one
        // below, which takes taps over the whole open book.
        book.Cover.Require<Collider>().Enabled = false;
        book.Owner.Add(new BoxCollider { Size = new Vector2(8.2f, 3.9f) });
        book.Owner.Add(new GP_Game_356InteractionManager(game));
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Intro.End = game.IntroFinished;
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        stage.PointsAtOptionsWith(game.WiggleOption);
        foreach (var (round, (turning, reading, reminders)) in stage.Rounds.Zip(pages))
        {
            var passage = round.Lesson.Passage!;
            // The first question is answered by the host, so nobody has to be ready for it.
            var isShown = round.Number == 1;
            book.AddSpread(round.Lesson.Told ?? round.Lesson.Shown[0], passage);
            var turn = round.Number == 1 ? Open : TurnPage;
            turning.Speech.Say(turn);
            foreach (var (reminder, line) in reminders.Zip([turn, Ready]))
            {
                // Ending a reminder pauses the timeline again only if the book has still not been
                // tapped.
                reminder.Speech.Say(line);
                reminder.End = game.WaitForBookAgain;
            }
            // The voice waits for the page to finish turning, so that the passage is heard with
            // its own picture in view.
            reading
                .Speech.Sound(Sounds.PageTurn)
                .Signal(() => book.TurnTo(round.Number))
                .Wait(PictureBook.TurnTime)
                .Say(passage)
                .Say(isShown ? Line.Empty : Ready);
            // The sparkle and the sound invite a tap, so they come only after sections that wait
            // for one. In round 1 that leaves out the reading.
            Steps
                .Together(isShown ? [turning.After] : [turning.After, reading.After])
                .Effect(Fx.Sparkle, Middle + new Vector2(3.6f, -1.5f))
                .Signal(() => stage.Rig.Sfx.PlayOneShot(Sounds.Magic), "beckon");
            turning.End = game.StartBookTimer;
            // Round 1 moves on by itself. The tap on the cover raises the index from 0 to 1 and
            // jumps to the reading. The call at the end of the reading raises it to 2, past the
            // two timings, and so jumps to the question.
            reading.End = isShown ? game.PressedOnBook : game.StartBookTimer;
            // The question must begin with the passage in both languages, as the passage is cut
            // off by its length alone. With a passage of 20 characters and a question of 35, the
            // last 15 are kept and trimmed.
            var whole = round.Lesson.Question;
            // The prepared speech is cleared first. Otherwise the passage, just read from the
            // book, would be heard again.
            round
                .Question.Speech.Clear()
                .Say(
                    new(whole.English[passage.English.Length..].Trim(), whole.Spanish[passage.Spanish.Length..].Trim())
                );
            round.FillsGap(() => book.Shows(round.Number, round.Lesson.Answered!));
            // The answer lands at (-0.9, 0.7), within the open book.
            answer.Sends(round, game.DeactivateCorrectOption, Middle + new Vector2(-0.9f, -1), size: 1.4f).Wait(0.6);

            // Round 1's turns are the ones that the hand demonstrates, so its taps on the book are left out.
            if (round.Number > 1)
                round.Turns.InsertRange(
                    0,
                    Enumerable.Repeat(new Turn(Move.Tap(book.Owner)) { When = () => game.StartIntroTimer }, 2)
                );
        }
    }
}
