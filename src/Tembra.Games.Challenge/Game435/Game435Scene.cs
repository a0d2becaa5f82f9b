/*
 * Each round shows four numbered planets, and a rocket flies to the right one or, from the third
 * challenge on, to both right ones. Adapted makes a round with two right numbers by moving the
 * nearest wrong one over to the right ones. Build hangs the flights on the Solved section of each
 * round and brings the rocket back to Base at full size. The controller starts a challenge with
 * the options faded out, so Build hands its fade-in to the stage.
 */
namespace Tembra.Games.Challenge.Game435;

/// <summary>
/// On the moon, the child finds the greatest or least of four planets, later two of them, and a rocket visits each.
/// </summary>
public sealed class Game435Scene() : ChallengeScene(435, Setting.Moon, new GreatestAndLeast(level: 2))
{
    private const int Planets = 4;
    private const int PerRow = 3;
    private const int FirstWithTwo = 3;
    private const double FlightTime = 0.9;
    private static readonly Vector2 Base = new(-3.2f, -2.4f);

    /// <summary>From the middle of a planet: beside its number.</summary>
    private static readonly Vector2 LandingPlace = new(-0.95f, -0.6f);
    /// <summary>
    /// A factor on the rocket's own size, undone by scaling back to 1 on the way home.
    /// </summary>
    private const float Landed = 0.6f;

    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new("Our rocket is visiting the number planets!", "¡Nuestro cohete visita los planetas de los números!");

    protected override Round Adapted(Round round, int challenge)
    {
        if (challenge < FirstWithTwo)
            return round;
        var extreme = (int)round.Right[0].Value;
        // Sorted by distance from the right number, the first is the runner-up. With 9 right and
        // 4, 7 and 2 wrong, the order is 7, 4, 2, so 9 and 7 become right and 4 and 2 stay wrong.
        var others = round.Wrong.Take(Planets - 1).OrderBy(other => Math.Abs((int)other.Value - extreme)).ToList();
        // The right number lies above or below all the others, so one comparison tells which was
        // asked for: 9 against 7 gives the biggest, 1 against 3 the smallest.
        var (english, spanish) =
            extreme > (int)others[0].Value ? ("biggest", "más grandes") : ("smallest", "más pequeños");
        return round with
        {
            Question = new($"Find the two {english} numbers.", $"Busca los dos números {spanish}."),
            Hint = new("Say the numbers in order.", "Di los números en orden."),
            Explanation = new($"Those two are the {english}.", $"Esos dos son los números {spanish}."),
            Right = [round.Right[0], others[0]],
            Wrong = others[1..],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = Planets,
                OnHue = Holders.Planet,
                Size = new(3.6f, 2.6f),
                Layout = Layout.At(new(-3.4f, 0.7f), new(-1.2f, 3.2f), new(1.1f, 0.7f), new(3.4f, 3.2f)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(new Game_435_ChallengeController { sparkle = stage.SparklesAtOptions() });
        stage.RevealOptions = game.FadeInAllOption;
        stage.Every(round => round.Correct.After).Signal(game.TurnOffTickMark);
        var rocket = stage.Prop(Pictures.Rocket, Base, size: 1.65f, order: 30);
        foreach (var round in stage.Rounds)
        {
            // The wait is as long as the flight, so with two right planets the rocket lands on the
            // first before it leaves for the second.
            foreach (var planet in round.Options.Where(option => option.IsRight))
                round
                    .Solved.Before.Sound(Sounds.Rocket)
                    .Scale(rocket, Landed, FlightTime)
                    .Move(rocket, planet.Home + LandingPlace, FlightTime)
                    .Wait(FlightTime);
            round.Solved.After.Scale(rocket, 1, FlightTime).Move(rocket, Base, FlightTime);
        }
        stage.Ending.After.Sound(Sounds.Rocket).Leaves(rocket).Wait(Comings.LeavingTime);

        // A number can be right in more than one round, but it is exhibited once.
        var visited = stage
            .Rounds.SelectMany(round => round.Options)
            .Where(option => option.IsRight)
            .DistinctBy(Number)
            .OrderBy(Number)
            .Select(planet => planet.Look!.Whole);
        // Rows of three go down from y 3 in steps of 2, so five planets make three at y 3 and two
        // at y 1.
        foreach (var (row, planets) in visited.Chunk(PerRow).Index())
            stage.Exhibits(planets, new Vector2(0, 3 - 2 * row), step: 2.4f);

        static int Number(StagedOption planet) => (int)planet.Choice.Value;
    }
}
