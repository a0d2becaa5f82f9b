using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.Driving;

/// <summary>
/// What every stop-and-go game has: the host in a vehicle, a hanging light, and a red and a green button.
/// </summary>
public sealed class Dashboard
{
    public const int Challenges = 10;
    public const string RedHighlight = "Red_Highlight";
    public const string GreenHighlight = "Green_Highlight";

    public static readonly Line Match = new(
        "Tap the button that matches.",
        "Toca el botón del mismo color que la luz."
    );

    /// <summary>What the driver does as the vehicle stops.</summary>
    public const string GroundStop = "GroundStop";

    /// <summary>A vehicle obeys a light. Nothing reminds an idle child: the challenge simply times out.</summary>
    public static readonly PlayRules Rules = PlayRules.Plain with
    {
        RemindsIdleChild = false,
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    /// <summary>The top of the ground that passes by.</summary>
    public const float RoadLevel = -1.55f;

    public const float VehicleX = -3.6f;

    /// <summary>The button that was not right, while the other one is explained.</summary>
    private const float Dimmed = 0.3f;

    private const float DriverScale = 0.8f;
    private const float WheelRadius = 0.5f;
    private const float ButtonLevel = -3.05f;
    private static readonly Vector2 LightPlace = new(1.6f, 3);

    /// <param name="body">Drawn about the point of the road under its middle.</param>
    /// <param name="wheels">How far each wheel is from that point.</param>
    /// <param name="speed">Units a second, for the wheels to match.</param>
    /// <param name="panelX">The middle of the panel with the buttons.</param>
    public Dashboard(Stage stage, Sprite body, float[] wheels, float speed, float panelX = 0)
    {
        stage.OwnSubjects();
        stage.NeverFadesOptions();
        // Nothing is said between the question and the time-out, so a child gets the time of a prompt as well.
        stage.Rules.maxDurationForChallenge = 16;
        stage.HowToPlay = Match;
        stage.Rig.Root.Add(new ConveyorBeltGearHandler());

        Vehicle = stage.Prop(body, new Vector2(VehicleX, RoadLevel), order: 20);
        stage.Prop(Props.Shadow(360), Vehicle.Position, parent: Vehicle, order: 18);
        Sound = Vehicle.Sounding(Sounds.Motor, level: 0.5f, loops: true);
        foreach (var x in wheels)
            stage
                .Prop(Wheel, Vehicle.Position + new Vector2(x, WheelRadius), order: 21)
                .Add(new ConveyorBeltGear { gearSpeed = float.RadiansToDegrees(speed / WheelRadius) });
        var driver = stage.Cast.Host.Owner;
        (driver.Position, driver.Scale) = (Vehicle.Position + new Vector2(-0.3f, 0.6f), new Vector2(DriverScale));
        (driver.Require<SortingGroup>().SortingLayer, driver.Require<SortingGroup>().Order) = (
            SortingLayer.Default,
            19
        );
        driver.Part("shadow").Active = false;

        stage.Line(4.4f);
        stage.Prop(Housing, LightPlace, order: -3);
        (Red, Green) = (Lit(StopAndGo.Stop, -1, RedHighlight), Lit(StopAndGo.Go, 1, GreenHighlight));
        stage.Ending.Before.Fade(stage.Prop(Panel, new Vector2(panelX, ButtonLevel), order: 5), 0);
        Buttons = [Button(StopAndGo.Stop, -1.3f, "Red_Button"), Button(StopAndGo.Go, 1.3f, "Green_Button")];
        foreach (var round in stage.Rounds)
        {
            foreach (var (button, choice) in Buttons.Zip([StopAndGo.Stop, StopAndGo.Go]))
                round.Offer(button, choice, round.Lesson.Right.Contains(choice));
            round.TapsItsAnswer();
            var other = round.Options.First(option => !option.IsRight).Object;
            round.Solved.Before.Fade(other, Dimmed);
            round.Solved.After.Fade(other, 1);
        }

        SceneObject Lit(Choice lamp, int side, string name)
        {
            var light = stage
                .Prop(lamp.Picture, LightPlace + Vector2.UnitX * side * 0.9f)
                .Animated(Motions.Breathe)
                .Hidden();
            light.Name = name;
            return light;
        }

        SceneObject Button(Choice lamp, float x, string name)
        {
            var button = stage.Prop(lamp.Picture, new Vector2(panelX + x, ButtonLevel), size: 1.55f).AsOption();
            button.Name = name;
            return button;
        }
    }

    public SceneObject Vehicle { get; }

    public AudioSource Sound { get; }

    public SceneObject Red { get; }

    public SceneObject Green { get; }

    /// <summary>The red one, and the green one.</summary>
    public SceneObject[] Buttons { get; }

    private static Sprite Wheel =>
        Drawn.Sprite(
            "car wheel",
            s =>
            {
                s.Flat(Disc(0, 0, 38), Ink.Dusk);
                s.Flat(Disc(0, 0, 21), Paints.Stone);
                s.Flat(Star(0, 0, 19, points: 4, waist: 0.35f), Paints.Steel);
            }
        );

    private static Sprite Housing =>
        Drawn.Sprite(
            "hanging traffic light",
            s =>
            {
                s.Bold(Box(80, -118, 12, 58).Paired, Paints.Steel, 0);
                s.Bold(Box(-156, -80, 312, 160, 44), Paints.Lemon, 7);
                s.Flat(Disc(72, 0, 66).Paired, 0x4B4F7C);
            }
        );

    private static Sprite Panel =>
        Drawn.Sprite(
            "driver's panel",
            s =>
            {
                s.Bold(Box(-220, -70, 440, 142, 40), Paints.Linen, 6);
                s.Flat(Disc(196, -44, 6).Paired + Disc(196, 46, 6).Paired, Paints.Stone);
            }
        );

    /// <summary>By challenge, the light that it is about.</summary>
    public SceneObject[] Lights(Stage stage) => stage.Each(round => round.Right.Choice == StopAndGo.Stop ? Red : Green);
}
