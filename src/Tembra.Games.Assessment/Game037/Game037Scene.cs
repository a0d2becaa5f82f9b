/*
 * Sets three rockets on the moon, each carrying a choice's picture and a hidden flame. When an
 * answer comes, the controller shows the flame of the chosen option; after a right one, the
 * signals added at the end of Build play the engine sound and send the rocket ten units up.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game037;

/// <summary>On the moon, three rockets wait with their cargo, and the one that the child chooses lifts off.</summary>
public sealed class Game037Scene() : CheckUpScene(37, Setting.Moon, new Health(level: 1))
{
    private const double FlightTime = 1.8;

    private static readonly Sprite Flame = Drawn.Sprite(
        "flame",
        s =>
        {
            s.Flat(Leaf(0, -20, 110, 180), Paints.Tangerine);
            s.Flat(Leaf(0, -16, 70, 180), Paints.Lemon);
        }
    );
    private static readonly AnimationClip Flicker = new AnimationClip("flicker", 0.5f, ClipEnd.Loop).Stretch(
        "",
        (0, 1, 1),
        (0.25f, 0.92f, 1.2f),
        (0.5f, 1, 1)
    );

    protected override Line Story =>
        new("These rockets bring what astronauts need!", "¡Estos cohetes llevan lo que necesitan los astronautas!");

    protected override void Build(Stage stage)
    {
        stage.OfferOwn(
            [new(-3.4f, -0.9f), new(0, -0.6f), new(3.4f, -0.9f)],
            seat =>
            {
                // The shadow belongs to the round's group and not to the rocket, so it stays on
                // the ground at lift-off.
                stage.Prop(Props.Shadow(210), seat.At - new Vector2(0, 2.2f), parent: seat.Round.Group, order: -8);
                var rocket = stage.Prop(
                    Spacecraft.CargoRocket(seat.Hue).With(seat.Choice.Picture),
                    seat.At,
                    parent: seat.Round.Group,
                    order: 10
                );
                // The flame goes by the name of the option's mark, which is what the controller's
                // ShowMark brings out, and as a child of the rocket it flies along.
                stage
                    .Prop(Flame, seat.At - new Vector2(0, 1.9f), parent: rocket, order: 9)
                    .Named(nameof(OptionPart.Mark))
                    .Animated(Flicker)
                    .Hidden();
                return rocket;
            }
        );
        var game = stage.Controller(new EE_Game_037ChallengeController());
        stage.Reunites(round => round.Right.Object.Picture().Sprite!, level: -3.5f, size: 2.8f);
        // PlayAudio plays the source on its own object, so it has to sit on the owner of Sfx,
        // whose clip is the rocket's sound.
        var engine = stage.Rig.Sfx.Owner.Add(new PlayAudio());
        stage.Rig.Sfx.Clip = Sounds.Rocket;
        stage
            .Every(round => round.Correct.After)
            .Signal(engine.PlayRocketAudio)
            .Signal(
                () => game.OptionObject(game.ansId).MoveBy(new Vector2(0, 10), FlightTime).Ease(Ease.InQuad),
                "lift off"
            )
            .Wait(FlightTime);
    }
}
