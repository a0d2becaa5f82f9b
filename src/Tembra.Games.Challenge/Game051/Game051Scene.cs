/*
 * Sets up number rounds on flowers that earn honey, then a finale in which five bees are tapped
 * home. Bee prepares each bee, and Build gives the array to Game_051_EndGameManager, which records
 * who has left and plays one counting step per bee. Each bee's Game_051_EndGameInteraction passes
 * a tap on to that manager. The opening of the finale ends by letting the manager wait for the
 * child.
 */
namespace Tembra.Games.Challenge.Game051;

/// <summary>
/// In the glade, the child finds numbers on flowers, and at the end taps the busy bees home to their hive.
/// </summary>
public sealed class Game051Scene() : ChallengeScene(51, Setting.MushroomGlade, new NumeralNames(level: 1))
{
    private const int Bees = 5;
    private static readonly Vector2 Hive = new(0, 2.6f);

    public override Sprite Icon => Pictures.Bee;

    protected override Line Story => new("The bees are making honey!", "¡Las abejas están haciendo miel!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        stage.Prop(Layout.Branch().Furniture!(stage.Scene.Setting), Hive + Vector2.UnitY * 0.8f, order: -8);
        var hive = stage.Prop(Pictures.Hive, Hive, size: 2.1f, order: -9).Animated(Motions.Sway);
        stage.Options(
            new()
            {
                OnHue = Holders.Flower,
                Layout = Layout.Ground(y: -3.7f),
                Size = new(3, 3.4f),
                Motion = Motions.Sway,
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f, size: 2.3f);
        // The pots stand in a row one unit apart, at x = 1.6 for index 0 and 2.6 for index 1.
        stage.Gathers(round => stage.Prop(Pictures.Honey, new Vector2(1.6f + round.Index, 4), size: 1), Sounds.Bee);

        var workers = new SceneObject("Workers", stage.Play);
        foreach (var (x, y) in ((float, float)[])[(-1.7f, 2.2f), (1.6f, 2.6f), (-3, 2.75f)])
            stage.Prop(Pictures.Bee, new Vector2(x, y), size: 0.85f, workers).Animated(Motions.Bob).Picture().FlipX =
                x < 0;
        var swarm = new SceneObject("Swarm", stage.Play);
        var bees = Layout
            .Arc(y: -0.9f, rise: -1.5f)
            .Places(Bees, 0)
            .Select(place => Bee(stage, place, swarm))
            .ToArray();
        var opening = stage.Finale(
            swarm,
            new("Tap each bee to send it home.", "Toca cada abeja para que vuelva a casa.")
        );
        opening.Before.Fade(workers, 0);
        // Declared before it is made, because the callback inside the initializer refers to it.
        // The callback reads the variable only when it runs, after the assignment.
        Game_051_EndGameManager finale = null!;
        finale = stage.Rig.Root.Add(
            new Game_051_EndGameManager
            {
                targetObj = hive,
                endGameObj = bees,
                endGameOppTime = stage.FinaleSteps(
                    Bees,
                    (steps, step) =>
                        steps.Sound(Sounds.Bee).Wait(0.5).Play(hive, Motions.Squash).Say(Patter.Count(step + 1)),
                    () => finale.EndGameAnimation()
                ),
            }
        );
        opening.End = finale.EndGameAnimation;

        foreach (var (index, bee) in bees.Index())
        {
            // Numbered from 1; the interaction takes 1 off again before it calls Send, so it
            // matches the index that HasSent uses below.
            bee.Add(new Game_051_EndGameInteraction { endGameManager = finale, endGameObjID = index + 1 });
            stage.Key.Ending.Add(
                new Turn(Move.Tap(bee)) { When = () => finale.WaitsForChild, IsMade = () => finale.HasSent(index) }
            );
        }
    }

    private static SceneObject Bee(Stage stage, Vector2 place, SceneObject swarm)
    {
        // The animator behind this motion is needed twice: Game_051OverrideScript varies its
        // speed, and the end game manager disables it before the bee flies.
        var bee = stage.Prop(Pictures.Bee, place, size: 1.6f, swarm, order: 20).Touchable().Animated(Motions.Bob);
        bee.Picture().FlipX = place.X < 0;
        bee.Add(new TransformAnimation { speed = 8 });
        bee.Add(new Game_051OverrideScript());
        return bee;
    }
}
