/*
 * Puts four race cars in two rows taken from the avenue's lanes and lets the controller wiggle
 * them when they are pointed out. After each solved round the right car drives off to the left and
 * a trophy is added on the near pavement. The winners come back together in both rows.
 */
namespace Tembra.Games.Challenge.Game619;

/// <summary>
/// On the avenue, the child finds the race car with the number that is called, and it speeds away to win a cup.
/// </summary>
public sealed class Game619Scene() : ChallengeScene(619, Setting.Avenue, new NumeralNames(level: 4))
{
    private const double DashTime = 1.1;

    /// <summary>From the near edge of its lane to the middle of a car.</summary>
    private const float InLane = 1.15f;

    private const float NearPavement = -3.95f;

    /// <summary>
    /// Both rows follow the setting's first and last lane, so the cars stay in their lanes if those
    /// move.
    /// </summary>
    private static readonly float FarRow = Setting.Avenue.Place.Lanes[0].Min.Y + InLane;
    private static readonly float NearRow = Setting.Avenue.Place.Lanes[^1].Min.Y + InLane;

    public override Sprite Icon => Pictures.RaceCar;

    protected override Line Story => new("The race cars are ready to go!", "¡Los carros de carreras ya están listos!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_619_ChallangeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Cars.RaceCar,
                Size = new(4.2f, 2),
                Layout = Layout.At(new(-2.7f, FarRow), new(2, FarRow), new(-2, NearRow), new(2.7f, NearRow)),
                Motion = Motions.Breathe,
                FreshEachRound = true,
            }
        );
        stage.PointOutOptions(game.WiggleThisObj);
        stage.Every(round => round.Correct.After).Sound(Sounds.Applause);
        // Only X changes, so the car keeps to its own row. The wait lasts as long as the dash,
        // which holds the round until the car is gone.
        foreach (var round in stage.Rounds)
            round
                .Solved.After.Sound(Sounds.Engine)
                .Move(round.Right.Object.Parent!, round.Right.Home with { X = -11 }, DashTime)
                .Wait(DashTime);
        stage.Standing(Pictures.Flag, new Vector2(-5, 1.2f), size: 2);
        stage.Earns(
            round => stage.Standing(Pictures.Trophy, new Vector2(round.FromMiddle(step: 1.2f), NearPavement), size: 1),
            Sounds.Coin
        );
        // Takes the answers in threes: the first three line up in the far row and later groups in
        // the near one, so six fill both.
        foreach (var (lane, winners) in stage.Each(round => round.Answer).Chunk(3).Index())
            stage.Reunites(winners, (lane == 0 ? FarRow : NearRow) - 0.8f, step: 3.5f, size: 3);
    }
}
