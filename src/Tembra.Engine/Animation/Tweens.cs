namespace Tembra.Engine.Animation;

/// <summary>Animation as a sentence: <c>await card.ScaleTo(1.1f, 0.2).Ease(Ease.OutBack)</c>.</summary>
public static class Tweens
{
    private const string Place = "place";

    public static Tween MoveTo(this SceneObject thing, Vector2 position, double seconds) =>
        thing.ArcTo(position, 0, seconds);

    /// <summary>Moves in a hop of the given height.</summary>
    public static Tween ArcTo(this SceneObject thing, Vector2 position, float height, double seconds)
    {
        var from = thing.Position;
        return new(
            thing,
            Place,
            seconds,
            t => thing.Position = Vector2.Lerp(from, position, t) + Vector2.UnitY * (4 * height * t * (1 - t))
        );
    }

    public static Tween MoveLocalTo(this SceneObject thing, Vector2 position, double seconds)
    {
        var from = thing.LocalPosition;
        return new(thing, Place, seconds, t => thing.LocalPosition = Vector2.Lerp(from, position, t));
    }

    public static Tween MoveBy(this SceneObject thing, Vector2 step, double seconds) =>
        thing.MoveLocalTo(thing.LocalPosition + step, seconds);

    public static Tween ScaleTo(this SceneObject thing, float scale, double seconds) =>
        thing.ScaleTo(new Vector2(scale), seconds);

    public static Tween ScaleTo(this SceneObject thing, Vector2 scale, double seconds)
    {
        var from = thing.Scale;
        return new(thing, nameof(thing.Scale), seconds, t => thing.Scale = Vector2.Lerp(from, scale, t));
    }

    public static Tween RotateTo(this SceneObject thing, float degrees, double seconds)
    {
        var from = thing.Rotation;
        return new(thing, nameof(thing.Rotation), seconds, t => thing.Rotation = float.Lerp(from, degrees, t));
    }

    /// <summary>Fades an object's whole tree.</summary>
    public static Tween FadeTo(this SceneObject thing, float opacity, double seconds)
    {
        var from = thing.Opacity;
        return new(thing, nameof(thing.Opacity), seconds, t => thing.Opacity = float.Lerp(from, opacity, t));
    }

    /// <summary>Shows an object, which fades in unless it is there already.</summary>
    public static Tween Appear(this SceneObject thing, double seconds)
    {
        if (!thing.Active)
            (thing.Active, thing.Opacity) = (true, 0);
        return thing.FadeTo(1, seconds);
    }

    /// <summary>
    /// Switches an object on. It is only seen to fade in, so a clip that is played on it at once takes over.
    /// </summary>
    public static void ComeSoftly(this SceneObject thing, double seconds)
    {
        if (thing.Active)
            return;
        thing.Active = true;
        if (thing.GetInChildren<SpriteRenderer>() is not null)
            thing.FadeIn((float)seconds);
    }

    /// <summary>Has an object seen to fade in, whatever its opacity is meanwhile.</summary>
    public static void FadeIn(this SceneObject thing, float seconds) =>
        thing.Play(new AnimationClip("fade in", seconds).Fade("", (0, 0), (seconds, 1)));

    /// <summary>Switches an object off at once. It is only seen to fade out.</summary>
    public static void GoSoftly(this SceneObject thing, double seconds)
    {
        if (thing.IsActive)
            foreach (var picture in thing.GetAllInChildren<SpriteRenderer>().OrderBy(picture => picture.Order))
                Afterimage.Of(picture)?.FadeAway(seconds);
        thing.Active = false;
    }

    /// <summary>Switches an object on or off at once. It is only seen to fade.</summary>
    public static void SwitchSoftly(this SceneObject thing, bool isOn, double seconds)
    {
        if (isOn)
            thing.ComeSoftly(seconds);
        else
            thing.GoSoftly(seconds);
    }

    public static Tween FadeTo(this Renderer renderer, float alpha, double seconds)
    {
        var from = renderer.Alpha;
        renderer.FadingTo = alpha;
        return new Tween(renderer.Owner, renderer, seconds, t => renderer.Alpha = float.Lerp(from, alpha, t)).Then(() =>
            renderer.FadingTo = null
        );
    }

    public static Tween TintTo(this Renderer renderer, Color color, double seconds)
    {
        var from = renderer.Color;
        renderer.FadingTo = null;
        return new(renderer.Owner, renderer, seconds, t => renderer.Color = Color.Lerp(from, color, t));
    }

    /// <summary>Any value, for as long as the object lives.</summary>
    public static Tween Animate(this SceneObject thing, float from, float to, double seconds, Action<float> apply) =>
        new(thing, null, seconds, t => apply(float.Lerp(from, to, t)));

    /// <summary>
    /// Plays a clip once on an object that needs no animator. It takes its first pose at once, and nothing is left of a
    /// clip that was still playing.
    /// </summary>
    public static Tween Play(this SceneObject thing, AnimationClip clip)
    {
        var bound = new BoundClip(clip, thing);
        var tween = new Tween(thing, nameof(thing.Pose), clip.Duration, t => bound.PlayTo(t * clip.Duration));
        var holds = clip.End == ClipEnd.Hold;
        if (!holds)
            bound.Rest();
        bound.PlayTo(0);
        return holds ? tween.Ease(Ease.Linear) : tween.Ease(Ease.Linear).Then(bound.Rest);
    }

    public static void StopTweens(this SceneObject thing) => GameLoop.Current.Tweens.StopAll(thing);
}
