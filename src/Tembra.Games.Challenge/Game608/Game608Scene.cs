/*
 * Stages a counting game in which a whole pie is cut by a knife and the child picks the numeral
 * for its slices. Build makes an uncut and a cut picture for each round and gives both to the
 * controller, then scripts the knife so that a signal swaps one for the other before the question.
 * Solving a round brings in as many chicks as the right answer says, and after the last round the
 * pie is shared among that many.
 */
using Tembra.Games.Sets.Pies;

namespace Tembra.Games.Challenge.Game608;

/// <summary>
/// In the kitchen, a pie is cut before the child's eyes, and a chick comes for each slice that they count.
/// </summary>
public sealed class Game608Scene() : ChallengeScene(608, Setting.Kitchen, new EqualParts(level: 3))
{
    private const float PieSize = 3.6f;
    private const float ShelfTop = 0.5f;
    private const float TableTop = -2.7f;
    private const float PlateSize = 2.3f;
    /// <summary>
    /// The centre lies at 0.5 + 1.8 - 0.05 = 2.25, which sinks the lower edge 0.05 below the shelf
    /// top so that no gap shows.
    /// </summary>
    private static readonly Vector2 Pie = new(0, ShelfTop + PieSize / 2 - 0.05f);

    /// <summary>
    /// Each key starts with its time. Both tracks end at zero offset and angle, which brings the
    /// knife back to its place for the next round.
    /// </summary>
    private static readonly AnimationClip Cutting = new AnimationClip("cut", 1.2f)
        .Move("", (0, 0, 0), (0.3f, -2.4f, 0.4f), (0.55f, -3.4f, -0.8f), (0.8f, -2.2f, -0.5f), (1.2f, 0, 0))
        .Rotate("", (0, 0), (0.3f, 25), (0.55f, -15), (0.8f, 25), (1.2f, 0));

    public override Sprite Icon => Pictures.Pie;

    protected override Line Story =>
        new(
            "The chicks are hungry. Each one wants a slice of pie!",
            "Los pollitos tienen hambre. ¡Cada uno quiere una rebanada!"
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var shelf = stage.Shelf(840, new Vector2(0, ShelfTop), order: -12);
        var stand = stage.StandsPlate(new Vector2(0, ShelfTop));
        stage
            .Prop(stage.Furniture.Table(820, 100).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8)
            .OnlyHolds(stage);
        var pies = new SceneObject("Pie", stage.Play) { Position = Pie };
        // Fitted to the same size as the cut pictures, so that the swap does not make the pie
        // jump.
        var uncut = stage.Each(round => EqualParts.Pie(parts: 0, round.Index).Fitted(PieSize, PieSize));
        // Whole and midObj share a place and a parent, so popping in the parent moves whichever is
        // showing. Both begin with the first uncut picture because the controller sets their
        // sprites later, by challenge.
        var game = stage.Controller(
            new Game_608_ChallengeController
            {
                midOBjSprite = stage.Each(round => round.Lesson.Shown[0].Fitted(PieSize, PieSize)),
                midOBJSpriteWithouCut = uncut,
                Whole = stage.Prop(uncut[0], Pie, parent: pies),
                midObj = stage.Prop(uncut[0], Pie, parent: pies).Hidden(),
            }
        );
        stage.DealsOnto(
            [.. Layout.Row(TableTop + 0.95f, width: 9).Places(3, 0).Select(at => Plate(stage, at))],
            choice => choice.Picture
        );

        var knife = stage.Prop(Pictures.Knife, Pie + new Vector2(2.9f, 0.5f), size: 1.7f, order: 5);
        knife.Opacity = 0;
        // The wait of 0.8 before the swap equals the time of the fourth key in Cutting; a change
        // to one calls for a look at the other.
        stage
            .Every(round => round.Question.Before)
            .Play(pies, Motions.PopIn)
            .Wait(0.8)
            .Fade(knife, 1, seconds: 0.2)
            .Play(knife, Cutting)
            .Sound(Sounds.Whoosh)
            .Wait(0.8)
            .Signal(game.ChangeSpriteToCuttSprite)
            .Sound(Sounds.Snap)
            .Fade(knife, 0)
            .Wait(0.4);
        foreach (var round in stage.Rounds)
            for (var slice = 0; slice < (int)round.Right.Choice.Value; slice++)
            {
                // Seats alternate right and left and move outwards by whole units, since slice / 2
                // is an integer division: slices 0 to 3 stand at 2.4, -2.4, 3.4 and -3.4.
                var seat = new Vector2((slice % 2 == 0 ? 1 : -1) * (2.4f + slice / 2), ShelfTop);
                var chick = stage.Standing(Pictures.Chick, seat, size: 1.1f, round.Group);
                // The first two are hungry from the start. No pie has fewer slices.
                chick.Active = slice < 2 && round.Number == 1;
                round.Solved.Story.Enters(chick).Sound(Sounds.Chirp).Wait(0.25);
            }
        stage.Every(round => round.Solved.After).Sound(Sounds.Munch).Wait(0.5);
        stage.SharesPie(
            [.. Enumerable.Repeat(Pictures.Chick.Sprite, (int)stage.Rounds[^1].Right.Choice.Value)],
            TableTop,
            pies,
            stand,
            shelf
        );
        stage.Exhibits(stage.NumbersFound(_ => Holders.Plate), new Vector2(0, 2.2f), step: 1.9f);
    }

    /// <summary>The numeral on a plate, which is touched as far as the plate's rim.</summary>
    private static SceneObject Plate(Stage stage, Vector2 at)
    {
        // The numeral is the option and the plate its parent, which the controller's BackingOf
        // relies on when it grows or wiggles a plate. FadesWith ties the plate to the numeral's
        // picture, as fades are applied to the option alone.
        var plate = stage.Prop(Holders.Plate, at, PlateSize);
        var numeral = stage.Prop(Choices.Gap, at, parent: plate).Unseen();
        plate.Add(new FadesWith { Leader = numeral.Picture() });
        numeral.Add(new BoxCollider { Size = new(PlateSize) });
        return numeral.AsOption();
    }
}
