/*
 * Turns the right shape of each round into a gem that flies onto a wagon. The controller handles
 * answers and wiggles, while Build scripts what follows a solved round: the shape is hidden, its
 * gem appears in the same spot and moves to the place in Pile that belongs to the round. Gems are
 * not hidden again here, so the pile grows from round to round.
 */
namespace Tembra.Games.Guided.Game340;

/// <summary>In the cave, the child finds each shape however it is turned, and the gems pile up in a wagon.</summary>
public sealed class Game340Scene() : GuidedScene(340, Setting.Cave, new FlatShapes(level: 4))
{
    /// <summary>
    /// Serves both as the length of the move and as the wait after it, so that the coin sounds and
    /// the wagon squashes when the gem lands.
    /// </summary>
    private const double FlightTime = 0.8;

    /// <summary>
    /// Indexed by round.Index, so there must be a place for every round: three below, then two
    /// resting above the gaps.
    /// </summary>
    private static readonly Vector2[] Pile =
    [
        new(-1.25f, -1.2f),
        new(-0.3f, -1.2f),
        new(0.65f, -1.2f),
        new(-0.8f, -0.45f),
        new(0.2f, -0.45f),
    ];

    public override Sprite Icon => Pictures.Gem;
    protected override Line Story =>
        new("The right shape turns into a gem!", "¡La figura correcta se convierte en gema!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_340_ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(3),
                Layout = Layout.Arc(1.7f, rise: 0.8f),
                Motion = Motions.Bob,
            }
        );
        stage.Exhibits(stage.Found(), new Vector2(0, 2), step: 2);
        stage.PointsAtOptionsWith(game.OptionWiggle);

        var wagon = stage.Standing(Pictures.Wagon, new Vector2(0, -3.8f), size: 4, order: 2);
        foreach (var round in stage.Rounds)
        {
            var gem = stage.Prop(Gems.Cut(Hue.At(round.Index)), round.Right.Home, size: 1.15f, order: 1).Hidden();
            round
                .Solved.After.Effect(Fx.Pop, round.Right.Home, 2)
                .Sound(Sounds.Pop)
                .Hide(round.Right.Object)
                .Show(gem)
                .Move(gem, Pile[round.Index], FlightTime, hop: 1)
                .Wait(FlightTime)
                .Sound(Sounds.Coin)
                .Play(wagon, Motions.Squash)
                .Wait(0.4);
        }
    }
}
