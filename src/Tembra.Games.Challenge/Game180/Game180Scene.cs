/*
 * Builds an ordering game from three pegged cards on a line, with an owl whose pile gains a book
 * for each round. SlotRow sets up the slots, while the tray below comes and goes with the
 * question. Each round's pictures also go into an open book in the right order, and these books
 * are laid out together through Reunites.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game180;

/// <summary>
/// In the orchard, the child hangs pictures of growing things in order, and the owl's pile of books grows.
/// </summary>
public sealed class Game180Scene() : ChallengeScene(180, Setting.Orchard.Without("lemons"), new FirstNextLast(level: 1))
{
    private const float BranchLevel = 2.9f;
    /// <summary>
    /// Distance between neighbouring pegs, which sit at -2.73, 0 and 2.73. The slot row is three
    /// steps wide, so cards and pegs line up.
    /// </summary>
    private const float Step = 2.73f;

    /// <summary>From the peg of a card, which holds it by its top.</summary>
    private static readonly AnimationClip Swinging = Motions.Swing(1.1f);
    private static readonly Vector2 Perch = new(5.7f, BranchLevel + 0.15f);

    public override Sprite Icon => Pictures.Owl;

    protected override Line Story =>
        new(
            "The owl is writing books about how things grow!",
            "¡El búho escribe libros sobre cómo crecen los seres vivos!"
        );

    protected override void Build(Stage stage)
    {
        stage.Line(2.45f);
        var tray = stage.Prop(stage.Furniture.Tray(780, 240), new Vector2(0, -2.45f), order: -9);
        // The tray returns with each question and fades before the solved part, because it covers
        // the same level as the first row of open books.
        stage.Every(round => round.Question.Before).Fade(tray, 1);
        stage.Every(round => round.Solved.Before).Fade(tray, 0);
        new SlotRow(FrameShapes.Card)
        {
            SlotLevel = 1.2f,
            Width = 3 * Step,
            Joy = Swinging,
        }.Build(stage);
        for (var place = -1; place <= 1; place++)
            stage.Prop(WashingDayArt.Peg, new Vector2(Step * place, 2.31f), order: 5);
        stage.KeepsWhatFollows();
        // They lie open now, three behind and two in front.
        Sprite[] books = stage.Each(WrittenBook);
        // Splits the books by round order: the first three lie at -2.45 and the rest lower, at
        // -4.05. The slices need at least three rounds.
        stage.Reunites(books[..3], level: -2.45f, step: 3.2f, size: 3);
        stage.Reunites(books[3..], level: -4.05f, step: 3.2f, size: 3);
        stage.Prop(Layout.Branch().Furniture!(stage.Scene.Setting), new Vector2(0, BranchLevel), order: -8);
        var owl = stage.Prop(Pictures.Owl.Sprite.OnItsFeet(), Perch, size: 1.35f).Animated(Motions.Breathe);
        // What it is writing in.
        stage.Prop(Pictures.OpenBook.Sprite.OnItsFeet(), Perch + new Vector2(1, 0), size: 0.9f, order: 1);
        var pile = new SceneObject("Pile of books", stage.Play);
        // Each book lies 0.27 above the last, and those with an odd index are shifted by 0.08 so
        // that the pile looks uneven. Index 3 gives 0.81 above the perch and 1.17 to its left.
        stage.Earns(
            round =>
                stage.Prop(
                    Book(Hue.At(round.Index)),
                    Perch + new Vector2(-1.25f + 0.08f * (round.Index % 2), 0.27f * round.Index),
                    parent: pile
                ),
            Sounds.PageTurn
        );
        stage.Ending.Before.Play(owl, Motions.Hop);
        stage.Every(round => round.Correct.After).Play(owl, Motions.Wobble).Sound(Sounds.Hoot).Wait(0.6);
    }

    /// <summary>
    /// Lesson.Right supplies the pictures in their correct order, whatever the child did. The hue
    /// comes from the round's index, so the open book matches the closed one in the pile.
    /// </summary>
    private static Sprite WrittenBook(StagedRound round) =>
        new Holder(ReadingArt.EmptyBook(Hue.At(round.Index)), Composed.Around(0, 0, 560, 250)).With(
            Groups.Line([.. round.Lesson.Right.Select(choice => choice.Picture)])
        );

    private static Sprite Book(Hue hue) =>
        Drawn.Sprite($"{hue} book lying down", s => s.LyingBook(0, 0, 78, new Ink(hue.Color)));
}
