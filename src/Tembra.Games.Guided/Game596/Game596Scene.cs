/*
 * Draws the playground and hands its pieces, mostly out of sight at first, to the controller,
 * which fades them in and out. The timing is kept here: the controller's FadeInScene, StartSparkle
 * and Opp3In are tied to the questions of the three rounds, and the clearing of litter and dry
 * flowers to their solved sections. What belongs to the renewed playground hangs under one hidden
 * parent, which Opp3In turns on.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game596;

/// <summary>
/// The child looks after a playground: a bin for its litter, water for its flowers, and grown-ups for its new swings.
/// </summary>
public sealed class Game596Scene() : GuidedScene(596, Setting.Park, new PlaygroundCare(level: 1))
{
    private static readonly Vector2 Swings = new(-0.1f, -1.35f);

    /// <summary>Between the two seats, which are nearer to each other than the children are at first.</summary>
    private static readonly Vector2 Seats = new(-0.1f, -0.62f);
    /// <summary>
    /// The scale of the children once they are on the swings. Being below 1, it also draws the two
    /// of them closer together, to match the distance between the seats.
    /// </summary>
    private const float OnSeats = 0.57f;
    private const double ClimbTime = 0.7;

    private static readonly Vector2 Bed = new(2.6f, -3.4f);
    private static readonly Vector2 Bin = new(-4, -2.9f);

    public override Sprite Icon => Pictures.Slide;

    protected override Line Story =>
        new("This playground needs our help!", "¡Este parque de juegos necesita nuestra ayuda!");
    /// <summary>
    /// Build reads rounds 0 to 2 by index, and the controller has one playground picture for each,
    /// so this number cannot change alone.
    /// </summary>
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        _ = new Frames(
            stage,
            FrameShapes.Cloud,
            new()
            {
                Size = new(3.1f),
                Layout = Layout.Row(2.8f, width: 9.6f),
                Motion = Motions.Bob,
                FreshEachRound = true,
            }
        );
        var (first, second, third) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        // The controller's FadeOutOptionSprites knows this option by its name alone, so without
        // the name the grown-ups would not fade in along with it.
        third.Right.Object.Name = Override_GP_Game_596_ChallengeController.Adults;

        var later = new SceneObject("Renewed playground", stage.Play).Hidden();
        var (swings, litter) = (
            Drawing(PlaygroundArt.OldSwings, Swings),
            Drawing(PlaygroundArt.Litter, new(-1.7f, -3.5f))
        );
        // Bed, wilted flowers and blooms share one spot and are layered by order, at -3, -2 and 2,
        // so the blooms cover the wilted flowers while those are still fading.
        var bed = Drawing(PlaygroundArt.Bed, Bed);
        var flowers = stage.Prop(PlaygroundArt.Blooms, Bed, order: 2).Hidden();
        var wilted = stage.Prop(PlaygroundArt.WiltedFlowers, Bed, order: -2).Unseen();
        var children = Standing(PlaygroundCare.Children, new(-0.5f, -3.6f), size: 4.3f, later);
        // The litter and the wilted flowers are in two lists: PlayGround brings them in at the
        // start, and FadeOptionForOpp3 fades them out for the third round, though the solved
        // sections of rounds 1 and 2 fade them as well.
        var game = stage.Controller(
            new Override_GP_Game_596_ChallengeController
            {
                PlayGround = [swings, litter, bed, wilted, Drawing(PlaygroundArt.Slide, new(3.6f, -1.45f))],
                SparkleObject = stage.Prop(PlaygroundArt.Glow, Vector2.Zero, order: -4).Animated(Motions.Sway).Hidden(),
                SwingSet = swings,
                SwingSetNew = Drawing(PlaygroundArt.NewSwings, Swings, later),
                FadeOptionForOpp3 = [litter, wilted],
                FadeInOptionForOpp3 = [children],
                flower = flowers,
                ThirdOppParent = later,
                FirstOppCorrectAnswer = Answer(first, Bin, size: 1.5f),
                SecondOppCorrectAnswer = Answer(second, new(4.4f, -3.1f), size: 1.2f),
                ThirdOppCorrectAnswer = Answer(third, new(-3.8f, -0.3f), size: 3.4f, later),
            }
        );
        stage.Keyboard.spriteBorder = new Override_GP_Game_596_SpriteBorder();
        stage.LeadsByHand(game);

        // The bin is of wire, so what is in it can be seen.
        var binned = stage.Prop(PlaygroundArt.Litter, Bin - Vector2.UnitY * 0.25f, size: 0.9f).Hidden();
        first.Question.Before.Signal(game.FadeInScene);
        // The litter on the ground fades, and a smaller copy shows a quarter of a unit below the
        // bin's place, at (-4, -3.15), so the litter seems to have been moved there.
        first.Solved.Before.Wait(1).Signal(() => game.Fade(litter, 0), "clear the litter").Show(binned);
        second.Solved.Before.Signal(() => game.Fade(wilted, 0), "clear the dry flowers");
        // The sparkle stays on the bed until the controller turns it off, on a right answer or
        // when the round is lost.
        second.Question.Before.Signal(() => game.StartSparkle(bed), "point out the flower bed");
        third.Question.Before.Signal(game.Opp3In).Sound(Sounds.Magic);
        // The shadow goes first, because the children are about to leave the ground. The closing
        // wait is as long as the move and the scaling, so a new ClimbTime changes all three.
        third
            .Solved.After.Signal(() => children.Require<GroundShadow>().Enabled = false, "off the ground")
            .Move(children, Seats, ClimbTime, hop: 0.5f)
            .Scale(children, OnSeats, ClimbTime)
            .Wait(ClimbTime);

        SceneObject Drawing(Sprite picture, Vector2 at, SceneObject? parent = null) =>
            stage.Prop(picture, at, parent: parent, order: -3).Unseen();
        SceneObject Standing(Sprite picture, Vector2 feet, float size, SceneObject? parent = null) =>
            stage.Standing(picture, feet, size, parent).Unseen();
        // The picture comes from the round's own right choice, so what turns up in the playground
        // matches the option.
        SceneObject Answer(StagedRound round, Vector2 at, float size, SceneObject? parent = null) =>
            stage.Prop(round.Right.Choice.Picture, at, size, parent, order: 1).OnShadow(order: 0).Unseen();
    }
}
