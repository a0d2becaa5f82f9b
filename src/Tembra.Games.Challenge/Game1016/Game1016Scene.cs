/*
 * Stages a drag game in which either the beam or the saucer above it accepts the right picture.
 * Build makes both drop zones, gives them to the controller and the options, and then prepares the
 * rounds. The option script lights the beam's halo during a drag, and the controller glitters a
 * right drop and flies it to the saucer. The cat is tied to one challenge by Suits, RightAt and
 * the option script, which share CatChallenge.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game1016.Game_016_Audit_InteractionManager;

namespace Tembra.Games.Challenge.Game1016;

/// <summary>
/// On the moon, an alien collects pictures of Earth's animals, and the child lifts the one it names into its beam.
/// </summary>
public sealed class Game1016Scene()
    : ChallengeScene(
        1016,
        Setting.Moon,
        new PictureWords(
            level: 1,
            [
                Pictures.Dog,
                Pictures.Cat,
                Pictures.Cow,
                Pictures.Turtle,
                Pictures.Zebra,
                Pictures.Penguin,
                Pictures.Camel,
                Pictures.Kangaroo,
            ]
        )
    )
{
    private static readonly Vector2 Hatch = new(0, 2.3f);

    private static Sprite Hull => Drawn.Sprite("visitor's saucer", s => s.Saucer(0, -32, 460, 190, 160, Paints.Lilac));

    /// <summary>
    /// The light widens from 120 at y 0 to 300 at y 270. The oval's half-width of 150 matches that
    /// lower edge and rounds it off.
    /// </summary>
    private static Sprite Beam =>
        Drawn.Sprite(
            "visitor's beam",
            s =>
                s.Fade(
                    Polygon(-60, 0, 60, 0, 150, 270, -150, 270) + Oval(0, 270, 150, 22),
                    Paints.Lemon.Alpha(0.6f),
                    Paints.Lemon.Alpha(0.2f)
                )
        );

    protected override Line Story =>
        new("This visitor wants pictures of Earth's animals!", "¡Esta visita quiere dibujos de animales de la Tierra!");

    /// <summary>
    /// This compares two truths: the cat is accepted in CatChallenge only, and other animals only
    /// outside it. In challenge 2 a dog gives false == true, so it is refused; in challenge 3 it
    /// gives false == false and suits.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value == Pictures.Cat == (challenge == CatChallenge);

    protected override void Build(Stage stage)
    {
        var alien = stage.Prop(Creatures.Pilot(2), Hatch + Vector2.UnitY * 1.35f, size: 2.8f, order: -6);
        // The trigger name must stay the same as the one OnWrong sets in the controller, or the
        // alien will not sway.
        alien.Add(
            new Animator
            {
                States = new AnimationSet(Motions.Bob).OnTrigger("Alien_2_RedVariant_Idle", Motions.SideToSide),
            }
        );
        var saucer = stage.DropZone(Hatch, Hull, Hull.Size.X);
        var beam = stage.DropZone(Hatch, Beam, Beam.Size.X);
        beam.Picture().Order = -8;
        // The middle is read before the collider shrinks, because the explanation later uses the
        // centre of the whole beam. Taking 1 off the height and moving up by 0.5 leaves the top
        // edge where it was and raises the bottom edge by 1.
        var (light, middle) = (beam.Require<BoxCollider>(), beam.Require<Collider>().Bounds.Center);
        // It ends well above what is only put back under it, and what passes beside it or the saucer is on its way.
        (light.Size, light.Offset) = (light.Size - new Vector2(2.5f, 1), light.Offset + Vector2.UnitY / 2);
        saucer.Require<BoxCollider>().Size -= new Vector2(1.6f);
        stage.Prop(Lights.Halo(280), Hatch, parent: beam, order: -9).AsHighlight();
        var game = stage.Controller(
            new Game_016_Audit_ChallengeController
            {
                RefEnterPointObj = saucer,
                AlienAnimator = alien.Require<Animator>(),
                DistanceToConsider = 1.2f,
                catMeowClip = Sounds.Meow,
            }
        );
        // The beam comes first in DropOn because the option script lights its first target, and
        // the halo hangs on the beam. The cat goes to place 0 because the meow is played only for
        // sequence id 0.
        stage.Options(
            new()
            {
                Size = new(2.3f),
                Layout = Layout.Ground(y: -3.8f),
                Children = [OptionPart.Holder],
                DropOn = [beam, saucer],
                LeavesPicture = false,
                FreshEachRound = true,
                RightAt = round => round == CatChallenge ? 0 : null,
                Input = () => new Game_016_Audit_InteractionManager(),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f);
        (stage.RevealOptions, stage.HowToPlay) = (
            game.FadeInAllOptions,
            new Line("Drag it up into the light.", "Arrastra tu respuesta a la luz.")
        );
        foreach (var round in stage.Rounds)
        {
            // With both targets marked, the right picture counts whether it is let go over the
            // beam or the saucer.
            Array.ForEach(round.Right.Record.targetObjData, target => target.isCorrectTarget = true);
            foreach (var option in round.Options)
            {
                // PlaceOption finds this emitter among the option's children and plays it without
                // a null check.
                Fx.Sparkle.Create(option.Object.Part(OptionPart.Holder));
                option.Object.Require<TransformAnimation>().multiplier = 5;
            }
            // The picture shrinks into the saucer, so it does not stay where it was dropped; its
            // explanation comes out of the hatch to the beam's middle.
            round.Right.Data.shouldStayVisible = false;
            (round.Right.ExplainedAt, round.Right.ExplainedFrom) = (middle, Hatch);
            round.Correct.Before.Play(alien, Motions.Hop);
        }
    }
}
