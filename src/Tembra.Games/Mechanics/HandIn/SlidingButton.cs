/*
 * Builds a button on a hidden carriage under a rail, whose animator slides it in or out when the
 * caller fires the trigger named after either clip.
 */
namespace Tembra.Games.Mechanics;

/// <summary>A green button that waits off the stage, out of every hand's reach, until a trigger slides it in.</summary>
public sealed class SlidingButton
{
    // The usual triggers.
    public const string In = "BtnIn";
    public const string Out = "BtnOut";

    private const float SlideTime = 0.35f;
    private const float Away = 2.6f;
    private static readonly Vector2 Place = new(6.6f, 0.6f);

    /// <summary>
    /// SlidingButtonController fires Out by its constant, so a game built on it has to keep the
    /// default exit.
    /// </summary>
    public SlidingButton(Stage stage, InteractionManager input, string entry = In, string exit = Out)
    {
        var rail = new SceneObject("Rail of the button", stage.Play) { Position = Place };
        var carriage = new SceneObject("Carriage", rail).Hidden();
        Object = stage.GreenPicture(Place, parent: carriage).AsOption(input);
        // The carriage is shown only at 0.01 s, once the slide has begun from 2.6 units to the
        // side.
        var slideIn = new AnimationClip(entry, SlideTime, ClipEnd.Hold)
            .Eased(Ease.OutBack)
            .Move("", (0, Away, 0), (SlideTime, 0, 0))
            .Cue(0.01f, _ => carriage.Active = true);
        // Hides the carriage at 0.315 s of 0.35; the rail, which bears the animator, is not
        // switched off.
        var slideOut = new AnimationClip(exit, SlideTime, ClipEnd.Hold)
            .Move("", (0, 0, 0), (SlideTime, Away, 0))
            .Cue(0.9f * SlideTime, _ => carriage.Active = false);
        Animator = rail.Add(new Animator { States = new AnimationSet().With(slideIn, slideOut), BlendTime = 0.01f });
    }

    public SceneObject Object { get; }

    public Animator Animator { get; }
}
