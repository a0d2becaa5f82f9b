using Tembra.Games.Sets.Yards;

namespace Tembra.Games.Guided.Game069;

/// <summary>
/// In the meadow, animals move in: the child drags each to the place by the house that the host names.
/// </summary>
public sealed class Game069Scene()
    : GuidedScene(69, Setting.Meadow.Without("tree", "blossom tree"), new AroundTheHouse(level: 1))
{
    private static readonly Vector2 Waiting = new(-3.3f, -2.5f);

    /// <summary>The feet of those who wait for their turn further back.</summary>
    private static readonly Vector2[] Queue = [new(-4.4f, -1.2f), new(-2.1f, -1.2f)];

    public override Sprite Icon => Pictures.House;

    protected override Line Story => new("Three animals are moving in!", "¡Tres animales vienen a vivir aquí!");

    protected override int RoundCount => GP_Game_069_ChallengeController.Challenges;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line("Drag the animal to its place.", "Arrastra el animal a su lugar.");
        stage.Prop(AroundTheHouse.Yard, Vector2.Zero, order: -15);

        var game = stage.Controller(new GP_Game_069_ChallengeController { firstMoutResolver = stage.Cast.Host.Mouth });
        foreach (var round in stage.Rounds)
            Offer(stage, round);
        foreach (var (round, feet) in stage.Rounds.Skip(1).Zip(Queue))
        {
            var animal = stage.Standing(round.Lesson.Shown[0], feet, size: 1.2f, order: -8).Animated(Motions.Breathe);
            round.Prepare(() => animal.Active = false);
        }
        stage.Rounds[0].Correct.Before.Signal(game.ActivateHouseAnsSparkleFor1).Signal(game.DeactivateOptionObj);
    }

    /// <summary>
    /// The round's animal is its only option, and every place that is still free is one of its targets.
    /// </summary>
    private static void Offer(Stage stage, StagedRound round)
    {
        var (picture, right) = (round.Lesson.Shown[0], round.Lesson.Right[0]);
        var home = (YardSpot)right.Value;
        // Nobody changes size on the way home, so an animal whose scale the landing sets has it from the start.
        var scale = GP_Game_069_ChallengeController.LandingIn(round.Number)?.Scale.Y ?? 1;
        var animal = stage.Prop(picture, Waiting, home.Size / scale, round.Group);
        animal.Add(new BoxCollider { Size = new Vector2(MathF.Max(home.Size, Scenery.SmallestTarget) / scale) });
        animal.AsOption(new GP_Game_069_InteractionManager()).Scale = new Vector2(scale);
        var option = round.Offer(animal, right, isRight: true);
        var slots = new SceneObject("Places", round.Group);
        var taken = stage.Rounds.Take(round.Index).Select(earlier => earlier.Lesson.Right[0].Value);

        var placed = stage.Prop(picture, home.Place, home.Size, order: 5).Animated(Motions.Breathe).Hidden();
        option.Data.shouldStayVisible = false;
        option.Record.targetObjData =
        [
            Target(right, Patter.TryAgain) with
            {
                isCorrectTarget = true,
                spriteObject = placed,
            },
            .. round.Lesson.Wrong.ExceptBy(taken, wrong => wrong.Value).Select(wrong => Target(wrong, wrong.Naming)),
        ];

        var zones = option.Record.targetObjData;
        round.Turns.Add(new Turn(Move.Drag(animal, zones[0].targetObject!), Move.Drag(animal, zones[1].targetObject!)));
        round.Solved.Before.Fade(slots, 0, 0.2);
        round.Prepare(() => animal.Picture().Alpha = 0);
        stage.Ending.Before.Hide(round.Group);

        TargetObjData Target(Choice place, Line correction)
        {
            var spot = (YardSpot)place.Value;
            return new()
            {
                targetObject = stage.DropZone(spot.Place, size: 1.3f, parent: slots).Reaching(spot.Reach),
                targetObjIntTime = round.Correction(correction).Start,
            };
        }
    }
}
