/*
 * Builds a driving challenge in which the car's light has two uses: on the road it stops or starts
 * the car, and at a crossing red sets the water flowing so that the animals swim. Adapted rewords
 * the crossing rounds, while Build lays out the scene and hangs signals on the rounds' steps.
 * Those signals call the controller and the road, which hold the moving state. One Trip decides,
 * for scene and controller alike, which challenges are road, arrival or memory.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Driving;

namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>Dr Plimbo drives beside a stream. At its bridge, his red light is what lets the animals swim by.</summary>
public abstract class CrossingScene(int number, Setting setting, int level, Thing swimmer, Hue paint, bool isLong)
    : ChallengeScene(number, setting, new StopAndGo(level, isLong ? "GRGRGRRGRG" : "GRGRGRGRRG"))
{
    /// <summary>
    /// Goes to dashboard and road alike. At 3.2 units a second, the 0.25 seconds of LastStretch
    /// cover 0.8 units, so changing either moves the place where the car halts.
    /// </summary>
    private const float Speed = 3.2f;

    /// <summary>Below the car, so that the crossing ahead of it is in full view.</summary>
    private const float PanelX = -3.7f;

    /// <summary>From the box to the bridge.</summary>
    private const double LastStretch = 0.25;

    private readonly Trip trip = new(isLong);

    private static readonly Line Crossing = new(
        "A bridge! When we stop at a red light, the bridge opens for the animals.",
        "¡Un puente! Cuando paramos en la luz roja, se abre para los animales."
    );

    public override Sprite Icon => swimmer;

    protected override Character Host => Character.DrPlimbo;

    protected override int RoundCount => Dashboard.Challenges;

    protected virtual Ink Paving => Paints.Stone;

    protected virtual bool IsIcy => false;

    /// <summary>What swims in the stream.</summary>
    protected virtual Bather Bather => new(swimmer, Size: 1.4f, Afloat: 0.25f);

    private Sprite Car => Drawn.Sprite($"{paint} open car", s => s.OpenCar(2, -4, 1.4f, new Ink(paint.Color)));

    protected override Round Adapted(Round round, int challenge)
    {
        if (trip.IsRoad(challenge))
            return round;
        // Has to agree with the controller's Obey, which lets the water flow at a crossing exactly
        // when the answer is red.
        var swims = round.Right[0] == StopAndGo.Stop;
        return round with
        {
            Question =
                new Line("Look at the light.", "Mira la luz.")
                + (
                    trip.IsFromMemory(challenge)
                        ? new Line("Now it goes out. Which color was it?", "Ahora se apaga. ¿De qué color era?")
                        : Dashboard.Match
                ),
            Hint = new(
                "When our light is red, they can swim. When it is green, they wait.",
                "Si nuestra luz está en rojo, pueden nadar. Si está en verde, esperan."
            ),
            Explanation = swims
                ? new(
                    "Our light is red, so the animals can swim.",
                    "Nuestra luz está en rojo, así que los animales pueden nadar."
                )
                : new(
                    "Our light is green, so the animals have to wait.",
                    "Nuestra luz está en verde, así que los animales tienen que esperar."
                ),
        };
    }

    /// <summary>
    /// The dashboard comes first because the road needs its green light, and the controller needs
    /// both. The final round gets no drive to the bridge, since StopAtNextLight lights the entry
    /// after the current one: in challenge 4 it puts out index 3 and lights index 4.
    /// </summary>
    protected override void Build(Stage stage)
    {
        var dashboard = new Dashboard(stage, Car, [-1.2f, 1.25f], Speed, PanelX);
        var road = Causeway.Lay(stage, trip.IsLong, Bather, Paving, IsIcy, Speed, dashboard.Green);
        // The box brakes only for an object of this name; under another the car would pass it and
        // the timeline would not be resumed there.
        stage.Cast.Host.Owner.Name = G292_BoxTrigger.Driver;
        // The order of the buttons matters: OnCorrect takes the first for red.
        var game = stage.Controller(
            new G292_Challenge_Override
            {
                trip = trip,
                trafficLights = dashboard.Buttons,
                lightHighlights = dashboard.Lights(stage),
                road = road,
                plimbo = stage.Cast.Host.Animator,
                carAudio = dashboard.Sound,
                carBreak = Sounds.Screech,
            }
        );

        foreach (var round in stage.Rounds.Where(round => trip.Arrives(round.Number)))
            round
                .Question.Before.Signal(
                    () =>
                    {
                        // Once the car has stopped at the box, its trigger has already been met,
                        // and a pause made now would have nothing there to end it.
                        if (road.isPlatformMoving)
                            game.TimelinePause();
                    },
                    "drive up to the box"
                )
                .Wait(0.1)
                .Say(Crossing);
        // Whenever the light that has gone out is spoken of again, it is to be seen.
        foreach (var round in stage.Rounds.Where(round => trip.IsFromMemory(round.Number)))
        foreach (
            var telling in round
                .Options.Where(option => !option.IsRight)
                .Select(option => option.Feedback)
                .Append(round.Prompt)
        )
        {
            // Covers the feedback to wrong options and the prompt; the light goes out again
            // afterwards, so the child still has to remember it.
            telling.Before.Signal(game.ShowLight, "light up again");
            telling.After.Signal(game.PutOutLight, "go out again");
        }
        // Green is for the car, until the next light is red.
        foreach (
            var round in stage
                .Rounds.SkipLast(1)
                .Where(round => !trip.IsRoad(round.Number) && round.Right.Choice == StopAndGo.Go)
        )
            round
                .Solved.After.Signal(() => game.Drive(true), "go on to the bridge")
                .Wait(LastStretch)
                .Signal(game.StopAtNextLight);
        // RoadAgain counts challenges from one, hence the subtraction. A short trip destroys the
        // stones it leaves behind, so only a long one can go back to the road.
        if (trip.IsLong)
            LayRoadAgain(stage.Rounds[Trip.RoadAgain - 1].Question.Before, road);

        // CarStart and CarStop only work the sound; it is Drive that moves the road.
        stage.Intro.After.Signal(game.CarStart).Sound(Sounds.Horn).Wait(1).Signal(game.CarStop);
        // The last light is green.
        stage.Ending.Before.Signal(() => game.Drive(true), "over the bridge").Sound(Sounds.Horn);
        stage.Ending.After.Signal(() => game.Drive(false), "stop").Wait(0.5);
    }

    private static void LayRoadAgain(Steps steps, G292_StoneTrigger road)
    {
        // The water stops first, so that the bridge lets no further swimmer set out.
        steps
            .Signal(road.StopWaterMoving)
            .Signal(() => Fx.Poof.PlayAt(road.rStone.Position + Causeway.Bridge, 2), "no bridge any more")
            .Sound(Sounds.Poof);
        foreach (var stone in road.objectsToReposition.SelectMany(group => group.All))
            steps.Show(stone);
        // Comes after the stones are shown, because it hides them and puts the old stones in their
        // places; showing them later would double the road. It also hides rStone, whose state the
        // drawbridge copies, so the bridge goes too.
        steps.Signal(road.RepositionObject).Say(new Line("We are back on the road!", "¡Ya volvimos al camino!"));
    }
}
