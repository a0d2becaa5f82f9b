/*
 * Gives Qaro's forest its lines and its three tappable props, and leaves the course of the visit
 * to ZoneGameController. The base class calls Furnish while it builds the stage, and a tap then
 * comes back to the reaction registered with the prop. These reactions pass no segment, so the
 * base's silent one runs for 1.4 seconds before the world is switched on again.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Effects;
using Tembra.Art.Journey;
using Tembra.Art.Sound;
using Tembra.Art.Things;

namespace Tembra.App.Hub.Worlds;

/// <summary>Qaro's forest, with a frog that leaps at the child, an owl, and Wrenli, who is ticklish.</summary>
public sealed class QaroForestGameController() : ZoneGameController(Plan)
{
    private static readonly ZonePlan Plan = new(
        Zone.MagicalForest,
        Realm.MagicalForest,
        new("Qaro's Forest", Homes.Forest)
    )
    {
        Door = Art.Journey.Doors.Toadstool,
        DoorSparkleDelay = 0.9,
        SoundsOverlap = true,
        Welcome = new(
            "Greetings! I'm Qaro. Welcome to the magical forest!",
            "¡Saludos! Soy Qaro. ¡Este es el bosque mágico!"
        ),
        Greetings =
        [
            new("The forest sparkles when you are here!", "¡El bosque brilla cuando estás aquí!"),
            new("Hello, brave explorer!", "¡Hola, valiente!"),
        ],
        Chat =
        [
            new("My wings are still growing.", "Mis alas todavía están creciendo."),
            new("My friend Wrenli is very ticklish.", "Mi amiga Wrenli tiene muchas cosquillas."),
            new("Who is hiding up in the tree?", "¿Quién se esconde en el árbol?"),
        ],
    };

    /// <summary>
    /// Holds 3.6 times the normal size from 0.55 to 1 second, so the frog seems to land on the
    /// screen. Position and scale end where they began, which lets it play again, and its length
    /// matches the base's 1.4 second silent segment.
    /// </summary>
    private static readonly AnimationClip ScreenJump = new AnimationClip("ScreenJump", 1.4f)
        .Move("", (0, 0, 0), (0.3f, 0, 2.4f), (0.55f, 0, 1.2f), (1, 0, 1), (1.4f, 0, 0))
        .Scale("", (0, 1), (0.55f, 3.6f), (1, 3.6f), (1.4f, 1));

    private static readonly AnimationClip OwlSway = PropMoves.Wiggle("Hoot", 9, beats: 5);

    protected override void Furnish()
    {
        Add(Stage.Prop("Frog", Pictures.Frog.Standing(104), 640, 712, ScreenJump), PlayFrogAnimations);
        Add(Stage.Prop("Owl", Pictures.Owl.Standing(108), 300, 262, OwlSway), OwlAnimations);
        // Wrenli is a half-size host figure and not a Prop, so her touch area has to be added
        // here.
        Add(
            Stage.Touch(Stage.Host(Character.Wrenli, 980, 266, 0.5f).Owner, Rig.Extent, new Touchable()),
            WrenliAnimations
        );
    }

    private void PlayFrogAnimations(Touchable frog) => PlayAnimationWithAudio(frog, ScreenJump.Name, Sounds.Ribbit);

    private void OwlAnimations(Touchable owl) => PlayAnimationWithAudio(owl, OwlSway.Name, Sounds.Hoot);

    private void WrenliAnimations(Touchable wrenli)
    {
        Fx.Sparkle.InFront.PlayAt(wrenli.Owner.Require<Collider>().Bounds.Center);
        PlayAnimationWithAudio(wrenli, Gestures.Giggle, Sounds.Giggle);
    }
}
