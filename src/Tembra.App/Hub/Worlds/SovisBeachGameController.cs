/*
 * Supplies the beach's lines and clips, and the reactions of its whale, crab, coconut and ball.
 * Furnish runs while the base class builds the stage, and has to write the remark segments before
 * a tap can use them. The whale and the ball answer one tap and the crab any number, while the
 * coconut goes through two stages kept in a pair of flags. Each remark ends in the base's
 * PromptFinished, which switches the remaining props on again.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Effects;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;
using Tembra.Art.Speech;
using Tembra.Art.Things;

namespace Tembra.App.Hub.Worlds;

/// <summary>
/// Sovi's beach, with a whale that dives, a dancing crab, a coconut that falls and a ball that rolls away.
/// </summary>
public sealed class SovisBeachGameController() : ZoneGameController(Plan)
{
    /// <summary>
    /// Shorter than the 0.9 second fall clip: OutBounce first meets the ground after about 0.33
    /// seconds, so at 0.5 only the bouncing is left.
    /// </summary>
    private const double CoconutFallTime = 0.5;
    private const float CoconutDrop = -4.3f;
    private const float CoconutSwerve = 1.6f;

    /// <summary>
    /// Has to stand above Plan, because static fields are initialised in the order they are written
    /// and Plan would otherwise take a null into its chat.
    /// </summary>
    private static readonly Line WhoIsSwimming = new(
        "Can you see who is swimming in the sea?",
        "¿Puedes ver quién nada en el mar?"
    );

    /// <summary>
    /// Without a last chance, a reaction that ends after time is up leaves everything switched off
    /// for the one second before the first door is taken.
    /// </summary>
    private static readonly ZonePlan Plan = new(Zone.Beach, Realm.Beach, new("Sovi's Beach", Homes.Beach))
    {
        Door = Art.Journey.Doors.BeachHut,
        SoundsOverlap = true,
        GivesLastChance = false,
        Welcome = new("Hello! I'm Sovi. Welcome to my sunny beach!", "¡Hola! Soy Sovi. ¡Esta es mi playa soleada!"),
        Greetings =
        [
            new("Hello again, friend!", "¡Hola otra vez!"),
            new("What a lovely day at the beach!", "¡Qué lindo día en la playa!"),
        ],
        Chat =
        [
            new("I carry my house on my back!", "¡Llevo mi casa en la espalda!"),
            WhoIsSwimming,
            new("I love warm sand between my toes.", "Me encanta sentir la arena tibia en los pies."),
        ],
    };

    private static readonly Line[] WhaleRemarks =
    [
        new("Splash! Goodbye, whale!", "¡Qué chapuzón! ¡Adiós, ballena!"),
        new("Whales are the biggest animals in the sea.", "Las ballenas son los animales más grandes del mar."),
    ];

    private static readonly Line[] CrabRemarks =
    [
        new("Look at that crab dance!", "¡Mira cómo baila ese cangrejo!"),
        new("Crabs walk sideways. Can you?", "Los cangrejos caminan de lado. ¿Y tú?"),
    ];

    private static readonly Line CoconutFalls = new("Watch out! A coconut!", "¡Cuidado! ¡Un coco!");
    private static readonly Line CoconutRolls = new("There it goes!", "¡Allá va rodando!");

    /// <summary>
    /// The whale has faded out by 1.2 seconds, and Hold keeps that last pose, so it does not come
    /// back. The splash is placed where the whale is at 1 second, not where it was tapped.
    /// </summary>
    private static readonly AnimationClip Dive = new AnimationClip("Out", 1.5f, ClipEnd.Hold)
        .Move("", (0, 0, 0), (0.5f, -0.4f, 0.9f), (1.1f, -0.8f, -0.2f))
        .Rotate("", (0, 0), (0.4f, -14), (1.1f, 40))
        .Fade("", (0.9f, 1), (1.2f, 0))
        .Cue(1, whale => Fx.Splash.PlayAt(whale.Position));

    /// <summary>
    /// Goes 0.7 to the left, 0.7 to the right and back to zero, so repeated dances do not shift the
    /// crab from its place.
    /// </summary>
    private static readonly AnimationClip CrabDance = PropMoves
        .Wiggle("Crab_Dance", 10, beats: 12)
        .Move("", (0, 0, 0), (0.45f, -0.7f, 0), (1.35f, 0.7f, 0), (1.8f, 0, 0));

    private static readonly AnimationClip CoconutFall = new AnimationClip("Coconut_Fall", 0.9f, ClipEnd.Hold)
        .Eased(Ease.OutBounce)
        .Move("", (0, 0, 0), (0.9f, CoconutSwerve, CoconutDrop));

    /// <summary>
    /// Begins at the very offset where the fall ends, through the shared swerve and drop, so the
    /// coconut does not jump between the clips. Change both clips together.
    /// </summary>
    private static readonly AnimationClip CoconutOut = new AnimationClip("Coconut_Out", 1.4f, ClipEnd.Hold)
        .Eased(Ease.InQuad)
        .Move("", (0, CoconutSwerve, CoconutDrop), (1.4f, -4, CoconutDrop))
        .Rotate("", (0, 0), (1.4f, 720));

    private static readonly AnimationClip BallOut = new AnimationClip("BallOut", 1.8f, ClipEnd.Hold)
        .Move("", (0, 0, 0), (0.45f, 1.6f, 2.6f), (0.9f, 3.2f, 0), (1.35f, 4.8f, 1.6f), (1.8f, 6.6f, 0))
        .Rotate("", (0, 0), (1.8f, -720));

    private Segment[] whaleAudioList = [];
    private Segment[] crabAudioList = [];
    private Segment[] coconutAudioList = [];
    private bool crabAudioPlayFirst;
    /// <summary>
    /// With canTouchCoconut this gives three states: hanging (true, false), falling (false, false)
    /// and landed (false, true). A tap that arrives during the fall matches neither branch and does
    /// nothing.
    /// </summary>
    private bool coconutFirstTouch = true;
    private bool canTouchCoconut;

    protected override void Furnish()
    {
        Stage.DriftClouds(from: 380, to: 1440);
        (whaleAudioList, crabAudioList) = (Remarks(WhaleRemarks), Remarks(CrabRemarks));
        // The order matters, since the reactions take 0 for the fall and 1 for the roll. The 0.3
        // second wait replaces the usual 1 so that the line comes while the coconut is still
        // moving.
        coconutAudioList = [Remark(CoconutFalls, after: 0.3), Remark(CoconutRolls, after: 0.3)];
        var coconut = Drawn.Sprite("Coconut", WorldProps.Coconut);
        Add(Stage.Prop("Whale", Pictures.Whale.Standing(160), 1110, 396, Dive).InTheDistance(), PlayWhaleAnimations);
        Add(Stage.Prop("Crab", Pictures.Crab.Standing(104), 470, 712, CrabDance), PlayCrabAnimations);
        Add(Stage.Prop("Coconut", coconut, 152, 262, CoconutFall, CoconutOut), PlayCoconutAnimations);
        Add(
            Stage.Prop("Beach Ball", Drawn.Sprite("Ball", WorldProps.BeachBall), 880, 668, BallOut),
            PlayBeachBallAnimations
        );
    }

    private void PlayWhaleAnimations(Touchable whale)
    {
        // The question no longer fits once the whale is gone. Chat is this visit's own copy, so
        // the plan keeps the line for the next one.
        Chat.Remove(WhoIsSwimming);
        Fx.WaterRipple.PlayAt(whale.Owner.Position);
        PlayOnce(whale, Dive, Sounds.Splash, Chance.Pick(whaleAudioList));
    }

    private void PlayCrabAnimations(Touchable crab)
    {
        // Flipped before it is read, so the first tap gives remark 0, the second remark 1 and the
        // third remark 0 again.
        crabAudioPlayFirst = !crabAudioPlayFirst;
        PlayAnimationWithAudio(crab, CrabDance.Name, Sounds.Steps, crabAudioList[crabAudioPlayFirst ? 0 : 1]);
    }

    /// <summary>The first tap brings it down, and once it has landed another rolls it away.</summary>
    private void PlayCoconutAnimations(Touchable coconut)
    {
        if (canTouchCoconut)
            PlayOnce(coconut, CoconutOut, Sounds.Whoosh, coconutAudioList[1]);
        else if (coconutFirstTouch)
        {
            coconutFirstTouch = false;
            PlayAnimationWithAudio(coconut, CoconutFall.Name, Sounds.SlideDown, coconutAudioList[0]);
            // Switches the coconut on again without waiting for the remark to end. If the child is
            // already leaving, both values become false and it stays off.
            After(CoconutFallTime, () => canTouchCoconut = coconut.IsOn = !IsLeaving);
        }
    }

    private void PlayBeachBallAnimations(Touchable ball) => PlayOnce(ball, BallOut, Sounds.Boing);
}
