/*
 * Stages rounds in which an animal is dragged to one of two homes, and gathers the right homes
 * into a village at the end. For each round, SetOut builds both homes, a hidden picture of the
 * animal where it will live, and the animal to be dragged. The right home and the hidden picture
 * share a yard, so that they can leave the round together for the ending. Home and PlaceAt both
 * choose by the kind of home and have to agree on where things hang, float or stand.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Challenge.Game500;

/// <summary>An animal waits between two homes, and the child drags it to the one that it lives in.</summary>
public sealed class Game500Scene() : ChallengeScene(500, Setting.Farm, new AnimalHomes(level: 1))
{
    private const float HomeSize = 3.2f;

    /// <summary>Of all the homes together, at the end.</summary>
    private const float VillageScale = 0.56f;

    /// <summary>Of the barn there, beside smaller homes.</summary>
    private const float BarnScale = 1.25f;
    private static readonly Vector2 Start = new(0, -3.8f);
    private static readonly Vector2[] Plots = [new(-3, -2.3f), new(3, -2.3f)];

    /// <summary>With its doors open, so that a cow can live in it.</summary>
    private static readonly Sprite OpenBarn = Composed
        .Painted(
            "open barn",
            128,
            128,
            canvas =>
            {
                // The order counts: the barn comes first, then the dark opening over it, and the
                // sand last over both.
                canvas.DrawFitted(Pictures.Barn, Composed.Around(0, 0, 128, 128));
                var s = new Sketch(canvas);
                s.Flat(Forms.Box(-25, 8, 50, 48), Paints.Bark.Dark(0.5f));
                s.Flat(Forms.Box(-25, 46, 50, 10), Paints.Sand);
            }
        )
        .OnItsFeet()
        .Fitted(HomeSize, HomeSize);

    protected override Line Story => new("It is time to go home!", "¡Es hora de ir a casa!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var game = stage.Controller(new Game_500ChallengeController { scaleValue = 0.25f });
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line("Drag the animal to its home.", "Arrastra el animal a su casa.");
        stage.OwnSubjects();

        // The right home is on the left in rounds 1 and 4 and on the right in the others, so that
        // one side is not always the answer.
        foreach (var round in stage.Rounds)
            SetOut(stage, round, rightPlot: round.Number is 1 or 4 ? 0 : 1);
        stage.Every(round => round.Correct.Before).Signal(game.TargetObjectsResize);
        ShownAnswer.AllowPlaces(stage);
    }

    private static void SetOut(Stage stage, StagedRound round, int rightPlot)
    {
        var (picture, right, wrong) = (round.Lesson.Shown[0], round.Lesson.Right[0], round.Lesson.Wrong[0]);
        // The yard holds only what goes to the village; the wrong home hangs directly in the
        // round's group and stays behind.
        var yard = new SceneObject("Yard", round.Group);
        var home = Home(stage, right, Plots[rightPlot], yard);
        var other = Home(stage, wrong, Plots[1 - rightPlot], round.Group);
        var place = Plots[rightPlot] + PlaceAt((Thing)right.Value);
        // In a pond or a hanging home the animal has no ground under it, so it is placed as a
        // plain picture and smaller, not set on its feet.
        var atHome = (
            right.Value == Pictures.Pond || HangingHomes.PostsFor(right.Value) is not null
                ? stage.Prop(picture, place, size: 1.25f, yard, order: 2)
                : stage.Standing(picture, place, size: 1.7f, yard, order: 2)
        ).Hidden();
        if (right.Value == Pictures.Barn)
            round.FillsGap(() => home.Picture().Sprite = OpenBarn);
        // A fish waits in a bubble of water, not on dry land.
        var animal = (
            picture == Pictures.Fish.Sprite
                ? stage.Prop(Holders.Bubble.With(picture), Start + Vector2.UnitY, size: 2.1f, round.Group, order: 3)
                : stage.Standing(picture, Start, size: 2.1f, round.Group, order: 3)
        ).AsOption(new Game_500InteractionManager());

        // Both homes accept the drop, so that a wrong choice can be answered with a correction
        // that names the wrong home; only the first counts as right.
        round.Offer(animal, right, isRight: true).DropsOn([home, other], home, atHome, round.Correction(wrong.Naming));
        round.Turns.Add(new Turn(Move.Drag(animal, home), Move.Drag(animal, other)));
        // A skipped round has no right drop to bring the animal home, so its picture is shown
        // here.
        round.Skip.After.Show(atHome);
        round.Prepare(() => round.Group.Play(Motions.PopIn));

        // All who are at home by then live side by side.
        var feet = new Vector2(stage.InRow(round, step: 2.1f), -3.2f);
        // The yard is moved while inactive and before it enters, so that the child does not see it
        // jump from its plot to the village.
        stage
            .Ending.Before.Signal(
                () =>
                {
                    (yard.Active, yard.Parent, yard.Scale) = (false, stage.Backdrop, new Vector2(VillageScale));
                    // Shrinking pulls the plot towards the yard's origin, which this makes up for.
                    // With the plot at (-3, -2.3), the yard goes 1.68 to the right of the feet and
                    // 1.288 above them, and the home stands exactly on them.
                    yard.Position = feet - VillageScale * Plots[rightPlot];
                    // This multiplies with the yard's scale: 1.25 * 0.56 = 0.7 of its size in the
                    // round.
                    if (right.Value == Pictures.Barn)
                        home.Scale = new Vector2(BarnScale);
                },
                "move to the village"
            )
            .Enters(yard);
    }

    /// <summary>Where an animal is once it is at home, from the home's foot.</summary>
    private static Vector2 PlaceAt(Thing home) =>
        home == Pictures.Web ? HangingHomes.InTheAir
        : home == Pictures.Hive ? new(0.8f, 1.4f)
        : home == Pictures.Pond ? new(0, 0.4f)
        : home == Pictures.Barn ? new(0.15f, -0.3f)
        : new(0.9f, -0.3f);

    /// <summary>
    /// Returns the zone that takes the drop, whose picture is also the one that changes when the
    /// barn opens.
    /// </summary>
    private static SceneObject Home(Stage stage, Choice home, Vector2 plot, SceneObject group)
    {
        // A pond lies in the ground, and throws no shadow on it.
        if (home.Value == Pictures.Pond)
            return stage.DropZone(plot + Vector2.UnitY, home.Picture.Resting(Posture.Floats), size: 3.4f, group);
        // Without posts, a home stands on the ground. One with posts hangs at InTheAir above the
        // plot, the same offset that PlaceAt gives for the web, so its animal appears in the
        // middle of it.
        if (HangingHomes.PostsFor(home.Value) is not { } posts)
            return stage.StandingZone(home.Picture, plot, HomeSize, group);
        stage.Prop(posts, plot, parent: group, order: -6);
        return stage.DropZone(plot + HangingHomes.InTheAir, home.Picture, size: 3.1f, group);
    }
}
