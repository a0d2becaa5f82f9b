/*
 * Builds the saucers, their pilots and the asteroid shape for the scene. Each saucer's clips carry
 * the names that the controller fires as triggers, and cues inside the clips call back through the
 * saucer's script, to swap in the main ship or play the closing poof. FliesHome makes a separate
 * set for the ending, because by then the controller has switched off two saucers and the ship has
 * shrunk to nothing.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game600;

/// <summary>The three flying saucers, their aliens, and the asteroids that they meet.</summary>
internal static class Saucers
{
    /// <summary>
    /// In seconds. The scene's script adds its waits to this value, so a longer flight also
    /// lengthens the pauses that cover it.
    /// </summary>
    public const float FlightTime = 1.2f;

    public static readonly Vector2 Middle = new(0, 0.7f);

    public static readonly Holder Asteroid = new(
        "asteroid",
        200,
        190,
        Composed.Around(0, 0, 112, 100),
        s =>
        {
            Ink rock = 0xE2D3C3;
            s.Bold(Curve("M-92 6L-72-56L-18-88L50-78L92-24L84 44L30 86L-50 74Z"), rock, 10);
            s.Flat(Disc(-66, 14, 11) + Disc(48, -58, 10) + Disc(22, 64, 9), rock.Dark(0.2f));
        },
        Posture.Floats
    );

    private static readonly Vector2 Away = new(5, 3);
    /// <summary>
    /// Sideways distance from the middle, by alien. The first must stay 0, since that saucer is the
    /// ship that takes over in the middle.
    /// </summary>
    private static readonly float[] Offsets = [0, -3.7f, 3.7f];

    /// <summary>They stay through intro and ending, and so are no part of the play.</summary>
    public static Animator Saucer(Stage stage, Aliens alien)
    {
        var offset = Offsets[(int)alien];
        var saucer = stage
            .Prop(Spacecraft.DomedSaucer, Middle + Vector2.UnitX * offset, parent: stage.Backdrop, order: 2)
            .Touchable();
        saucer.Name = $"Saucer of {alien}";
        // Made before the clips, because their cues capture it.
        var script = saucer.Add(
            new Game_600_Aliens_InteractionManager { alienType = alien, endPoof = new(Middle + Away) }
        );
        // Moves are relative to the saucer's place. A chosen saucer at 3.7 moves by -3.7 to the
        // middle, and 0.05 seconds before it arrives the cue replaces it with the main ship. The
        // others move outwards by their own offset, from 3.7 to 7.4, while rising. On "Exit" the
        // ship shrinks to nothing on its way by Away, and the poof at Middle + Away, (5, 3.7),
        // goes off just before the end.
        var states = new AnimationSet(Motions.Bob)
            .OnTrigger("GoToIdle", null)
            .With(
                new AnimationClip("OnSelected", FlightTime, ClipEnd.Hold)
                    .Move("", (0, 0, 0), (0.4f, 0, 0.6f), (FlightTime, -offset, 0))
                    .Cue(FlightTime - 0.05f, _ => script.CallFuncAfterAnimation()),
                new AnimationClip("ExitScreen", 0.8f, ClipEnd.Hold).Move("", (0, 0, 0), (0.8f, offset, 6.5f)),
                new AnimationClip("Exit", FlightTime, ClipEnd.Hold)
                    .Move("", (0, 0, 0), (0.3f, -0.4f, -0.3f), (FlightTime, Away.X, Away.Y))
                    .Scale("", (0.3f, 1), (FlightTime, 0))
                    .Cue(FlightTime - 0.1f, _ => script.PlayEndPoof())
            );
        return saucer.Add(new Animator { States = states, BlendTime = 0 });
    }

    /// <summary>With the way free, all three are up in the sky in the end.</summary>
    public static void FliesHome(Stage stage, Aliens alien)
    {
        // Saucer and pilot hang from this one object, so hiding it and letting it enter affects
        // both.
        var flight = new SceneObject("Flight home") { Position = new(Offsets[(int)alien], 1.8f) };
        var saucer = stage.Prop(Spacecraft.DomedSaucer, flight.Position, parent: flight, order: 2);
        Pilot(stage, alien, saucer);
        saucer.Animated(Motions.Bob);
        flight.Hidden();
        stage.Ending.Before.Enters(flight);
    }

    /// <summary>
    /// As a child of the saucer, the pilot flies, shrinks and disappears with it.
    /// </summary>
    public static SceneObject Pilot(Stage stage, Aliens alien, SceneObject saucer) =>
        stage.Prop(Creatures.Pilot((int)alien), saucer.Position, parent: saucer, order: 1);
}
