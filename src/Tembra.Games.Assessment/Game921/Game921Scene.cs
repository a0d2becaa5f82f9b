/*
 * Builds six rounds in which letters in frozen bubbles drift in as one group, below a cloud with a
 * picture that says its name when pressed. The options are made first, then moved under the drift
 * object and given animators, and only then handed to the controller, which depends on both.
 * ShowPicture sets up the cloud, its sound and the change of picture from round to round. At the
 * end, the pictures leave and letters and words return in two rows.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Assessment.Sets.RisingOptions;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Assessment.Game921;

/// <summary>
/// On the ice, letters float up in frozen bubbles, and the child finds the one that the picture starts with.
/// </summary>
public sealed class Game921Scene() : CheckUpScene(921, Setting.Ice, new FirstLetter(level: 1))
{
    private static readonly Holder FrozenBubble = new(
        "frozen bubble",
        210,
        210,
        Composed.Around(0, 0, 112, 118),
        s =>
        {
            s.Bold(Disc(0, 0, 98), 0x9AD8F7, 4);
            s.Fade(Disc(0, 0, 78), 0xF8FDFF, 0xCBEEFC);
            // Eight copies of one frost mark, turned in steps of 45 degrees, so the last stands at
            // 315.
            for (var flake = 0; flake < 8; flake++)
                s.Put(
                    one => one.Line("M0-98V-70M-9-92L0-82 9-92M-7-80L0-73 7-80", Ink.White, 4),
                    0,
                    0,
                    degrees: flake * 45
                );
            s.Line("M-60-18Q-54-48-26-58", Ink.White, 7);
        }
    );

    /// <summary>
    /// The trigger names must match those the controller sets. The CorrectTrigger clip makes one
    /// full turn and swells to 1.25 at its middle, then ends at its starting size, so nothing has
    /// to be reset.
    /// </summary>
    private static readonly AnimationSet Parts = new AnimationSet()
        .OnTrigger("MoveInScene", Motions.Wobble)
        .With(
            new AnimationClip("CorrectTrigger", 1.8f)
                .Rotate("", (0, 0), (1.8f, -360))
                .Scale("", (0, 1), (0.9f, 1.25f), (1.8f, 1))
        );

    protected override int RoundCount => 6;

    protected override Line Story =>
        new("It is so cold that the bubbles freeze!", "¡Hace tanto frío que las burbujas se congelan!");

    protected override void Build(Stage stage)
    {
        stage.Rules.isFirstOppTutorial = true;
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
        stage.Options(
            new()
            {
                On = FrozenBubble,
                Layout = Layout.Arc(y: -1.4f, rise: -0.5f),
                Motion = Motions.Bob,
                Children = [OptionPart.Holder, OptionPart.Picture],
                Input = () => new LetterGamesInteractionManager(),
            }
        );
        var drift = new SceneObject("Drift", stage.Play).Add(new TransformAnimation { speed = 12 }).Owner;
        // Only the first round's objects are taken, yet the controller picks from them by answer
        // index whatever the challenge.
        var options = stage.Rounds[0].Options.ConvertAll(option => option.Object);
        foreach (var option in options)
        {
            // Moves the option's parent, so that the one mover on the drift object carries all the
            // options together.
            option.Parent!.Parent = drift;
            // Covers the holder and the picture, as the controller sets MoveInScene on both. They
            // are separate objects, so the ice can spin while the letter stays upright.
            foreach (var part in option.Children)
                part.Add(new Animator { States = Parts });
        }
        stage.Controller(
            new EE_LetterGameChallengeController
            {
                optionsParent = drift,
                iceShapeParent = [.. options.Select(option => option.Part(OptionPart.Holder))],
                sparksHit = Fx.Sparkle.Create(),
                airHit = Fx.Ripple.Create(),
                superWoosh = Sounds.Whoosh,
            }
        );
        ShowPicture(stage);

        // Each letter comes back before its word.
        stage.Reunites(round => round.Lesson.Shown[0], level: -1.7f, step: 1.65f, size: 1.2f);
        // Has the same step as the row above, so each word stands below its letter.
        stage.Reunites(round => round.Answer, level: -3.5f, step: 1.65f, size: 1.6f);
    }

    /// <summary>The picture of each question, which says its name when it is pressed.</summary>
    private static void ShowPicture(Stage stage)
    {
        stage.OwnSubjects();
        // One card per round, in round order. The prop starts with the first, and the whole list
        // goes to the component that changes them.
        var cards = stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0]).Fitted(4.6f, 3.4f));
        var picture = stage.Prop(cards[0], new Vector2(0, 2.3f), order: -10).Touchable();
        // The clips are picked by ChallengeId - 1, so they must keep round order too. First throws
        // while the scene is built if a shown sprite belongs to no entry in Pictures.All.
        picture.Add(
            new PlaySoundClip
            {
                characterAudioSource = stage.Rig.PausedVoice,
                pickUpAudioClip = stage.Each(round =>
                    stage.Clip(Named(Pictures.All.First(thing => thing.Sprite == round.Lesson.Shown[0])))
                ),
            }
        );
        var reference = stage.Rig.Root.Add(
            new ReferenceImageUpdation { mainRefImageObject = picture, objectSprites = cards }
        );
        // Clears the cloud before the ending.
        stage.Ending.Before.Signal(reference.FadeReferenceImage);
    }
}
