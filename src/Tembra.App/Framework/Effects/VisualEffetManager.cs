namespace Tembra.App.Framework.Effects;

/// <summary>
/// A game's switches for what fades when, the home of the option being dragged, and the shared effects,
/// which callers run as their own routines.
/// </summary>
public class VisualEffetManager : Component
{
    private const float PickUpGrowth = 1.1f;
    private const float PressShrink = 0.05f;
    private const double PressTime = 0.2;
    private const float WiggleAngle = 6;

    /// <summary>Options dip when tapped and grow when picked up.</summary>
    public bool isMouseOverEffect;

    public bool shouldOptionsFadeInOnStart;

    /// <summary>A wrong option fades, and shows again once its feedback is over.</summary>
    public bool shouldWrongAnswerFade = true;

    public bool shouldWrongOptionsFadesAfterCorrectAnswer;
    public bool shouldCorrectOptionsFadesBeforeChallengeEnds;
    public bool shouldAllOptionsFadeInSkip;

    /// <summary>The opacity to which a wrong answer fades.</summary>
    public float fadeValue;

    /// <summary>The seconds that a fade takes.</summary>
    public float fadeSpeed;

    // The home of the option that was picked up last.
    public Vector2 initialObjPos;
    public Vector2 initialObjScale = Vector2.One;
    public SortingLayer defaultSortingLayerName;

    public bool CanLeaveOptionsFaded => shouldAllOptionsFadeInSkip || shouldWrongOptionsFadesAfterCorrectAnswer;

    /// <summary>Lifts an option above the stage, out of its animator's hands, and remembers its home.</summary>
    public void PickUp(SceneObject option)
    {
        SetLayerOfOption(option);
        GetTransformValueOfOption(option);
        option.Get<Animator>()?.Enabled = false;
    }

    /// <summary>Takes an option's present place as its home, for one that is moved without being picked up.</summary>
    public void RememberHome(SceneObject option)
    {
        (initialObjPos, initialObjScale) = (option.Position, option.Scale);
        if (option.Get<SortingGroup>() is { } group)
            defaultSortingLayerName = group.SortingLayer;
    }

    /// <summary>Undoes <see cref="PickUp"/>.</summary>
    public void PutDown(SceneObject option)
    {
        option.Get<Animator>()?.Enabled = true;
        ResetLayerOfOption(option);
        SetInitialTransformValueOfOption(option);
    }

    public void SetLayerOfOption(SceneObject option)
    {
        if (option.Get<SortingGroup>() is not { } group)
            return;
        defaultSortingLayerName = group.SortingLayer;
        group.SortingLayer = SortingLayer.Foreground;
    }

    public void ResetLayerOfOption(SceneObject option) =>
        option.Get<SortingGroup>()?.SortingLayer = defaultSortingLayerName;

    public void GetTransformValueOfOption(SceneObject option)
    {
        (initialObjPos, initialObjScale) = (option.Position, option.Scale);
        if (isMouseOverEffect)
            option.Scale *= PickUpGrowth;
    }

    public void SetInitialTransformValueOfOption(SceneObject option) =>
        (option.Position, option.Scale) = (initialObjPos, initialObjScale);

    /// <summary>Of several fades of one picture, the latest counts.</summary>
    public static async Task FadeSprite(SpriteRenderer objectSprite, double duration, float targetAlpha)
    {
        var fade = objectSprite.FadeTo(targetAlpha, duration).Ease(Ease.Linear);
        if (duration > 0)
        {
            await fade;
            return;
        }
        fade.Stop();
        objectSprite.Alpha = targetAlpha;
    }

    public static Task FadeInSprite(SpriteRenderer objectSprite, double duration) =>
        FadeSprite(objectSprite, duration, 1);

    /// <summary>Eases to a scale: each frame closes a growing part of what is left.</summary>
    public static Task ScaleObject(SceneObject target, double duration, float x, float y) =>
        Blend(target, duration, part => target.Scale = Vector2.Lerp(target.Scale, new Vector2(x, y), part));

    /// <summary>The dip of a tapped option.</summary>
    public static async Task MouseOverEffect(SceneObject target)
    {
        var rest = target.Scale;
        var dipped = target.Scale = rest - new Vector2(PressShrink * rest.X);
        await Wait.Seconds(PressTime);
        // A game that has given the option another size meanwhile keeps it.
        if (target.IsAlive() && target.Scale == dipped)
            target.Scale = rest;
    }

    /// <summary>Rocks an object left, right and back, so many times within the duration.</summary>
    /// <param name="endless">Repeats until the routine is stopped; it takes two cycles or more.</param>
    public static async Task WiggleOption(SceneObject target, double duration, int cycles, bool endless)
    {
        cycles = Math.Max(1, cycles);
        float rest = target.Rotation;
        double quarter = duration / (4 * cycles);
        double start = Clock.Time;
        bool repeats = endless && cycles > 1 && duration > 0;
        while (target.IsAlive() && (repeats || Clock.Time - start < duration))
        {
            float phase = (float)((Clock.Time - start) / quarter % 4);
            target.Rotation = phase switch
            {
                < 1 => float.Lerp(rest, WiggleAngle, phase),
                < 3 => float.Lerp(WiggleAngle, -WiggleAngle, (phase - 1) / 2),
                _ => float.Lerp(-WiggleAngle, rest, phase - 3),
            };
            await Wait.NextFrame;
        }
        if (target.IsAlive())
            target.Rotation = rest;
    }

    /// <summary>
    /// Hands the part of the duration that has passed to a step, each frame and at last with exactly 1.
    /// </summary>
    public static async Task Blend(SceneObject target, double duration, Action<float> step)
    {
        double start = Clock.Time;
        while (target.IsAlive() && Clock.Time - start < duration)
        {
            step((float)((Clock.Time - start) / duration));
            await Wait.NextFrame;
        }
        if (target.IsAlive())
            step(1);
    }
}
