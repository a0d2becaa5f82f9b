namespace Tembra.Games.Guided.Framed;

/// <summary>A framed game whose right answer makes no sound of its own, and swells rather than jumps to its size.</summary>
public abstract class QuietFrameController : FramedTapController
{
    private const float RightScale = 1.1f;

    protected abstract double SwellTime { get; }

    public override PlayRules PlayRules => PlayRules.QuietFrame;

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        EaseToScale(answer.Object, RightScale, SwellTime);
    }

    protected void ReturnToSize(double seconds)
    {
        foreach (var option in Options)
            EaseToScale(option.interactionObject, 1, seconds);
    }

    private void EaseToScale(SceneObject option, float scale, double seconds) =>
        StartRoutine(() => VisualEffetManager.ScaleObject(option, seconds, scale, scale));
}
