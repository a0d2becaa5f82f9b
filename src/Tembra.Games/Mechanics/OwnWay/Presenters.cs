namespace Tembra.Games.Mechanics;

public static class Presenters
{
    /// <summary>Has a tap on whoever shows an answer, such as the frog below a bubble, count as one on the answer.</summary>
    public static void Presents(this SceneObject presenter, SceneObject answer)
    {
        presenter.Add(new Presenter { Answer = answer });
        presenter.OnTap(((IKeyboardTarget)answer.Require<InteractionManager>()).Tap).Sound = null;
        presenter.Tag = Scenery.PointerOnly;
    }
}

/// <summary>Who this is, for a child who taps it early.</summary>
internal sealed class Presenter : Component
{
    public required SceneObject Answer { get; init; }
}
