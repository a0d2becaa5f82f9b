/*
 * Walks a hedgehog one leg of its way home after each solved round, and up to the door at the end.
 * The route is data: WayHome holds the stop for each round, and Build turns the stops into legs
 * that start where the one before ended.
 */
namespace Tembra.Games.Guided.Game158;

/// <summary>
/// In the city, every safe choice takes a hedgehog farther on its way home, with one walk over the crosswalk.
/// </summary>
public sealed class Game158Scene() : GuidedScene(158, Setting.City, new Safety(level: 1))
{
    private const float Street = -2.8f;
    private const double WalkTime = 0.9;
    private const double CrossingTime = 1.8;
    private const double HomeTime = 1;
    private const float FarAway = 0.55f;
    private static readonly Vector2 AtTheDoor = new(-3.95f, -1.2f);
    private static readonly Vector2 Start = new(4.1f, -1.4f);

    /// <summary>Round by round. It waits only on the sidewalk, and never in the street.</summary>
    private static readonly Vector2[] WayHome =
    [
        new(4.4f, -2.2f),
        new(4.75f, -3.1f),
        new(-4.1f, -3.1f),
        new(-4, -2.5f),
        new(-3.9f, -1.9f),
    ];

    public override Sprite Icon => Pictures.TrafficLight;
    protected override Line Story =>
        new("Help the hedgehog get home safely!", "¡Ayuda al erizo a llegar a casa sin peligro!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_158ChallengeController());
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Layout = Layout.Row(y: 1.7f, width: 8.2f, x: 1.2f),
                Size = new(3, 4),
                Motion = Motions.Bob,
            }
        );
        stage.Prop(Signs.SideStreet, new Vector2(0.4f, Street), order: -8);
        stage.Standing(Pictures.House, new Vector2(-4.1f, -1), size: 2.5f, order: -9);
        var hedgehog = stage.Standing(Pictures.Hedgehog, Start, size: 1.6f);
        // Each round is paired with its leg: Start to the first stop, the first to the second, and
        // so on. Only the leg from 4.75 to -4.1 goes from positive to negative x, so round three
        // gets CrossingTime and the others WalkTime. Zip ends with the shorter list, so a further
        // round needs a further stop, or the hedgehog stands still in it.
        foreach (var (round, (from, to)) in stage.Rounds.Zip(WayHome.Prepend(Start).Zip(WayHome)))
            round
                .Solved.Story.Sound(Sounds.Steps)
                .Move(hedgehog, to, to.X < 0 && from.X > 0 ? CrossingTime : WalkTime, hop: 0.2f);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Reunites(round => round.Answer, level: 1.4f, step: 1.9f, size: 2.4f, middle: 0.6f);
        // Move and Scale take the same time, and the Wait keeps the ending from going on before
        // both are done.
        stage
            .Ending.Before.Sound(Sounds.Steps)
            .Move(hedgehog, AtTheDoor, HomeTime, hop: 0.2f)
            .Scale(hedgehog, FarAway, HomeTime)
            .Wait(HomeTime);
    }
}
