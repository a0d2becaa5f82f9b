namespace Tembra.Games.Sets.Presenters;

public static class Presenters
{
    /// <summary>Has a tap on whoever shows an answer, such as the frog below a bubble, count as one on the answer.</summary>
    public static void Presents(this SceneObject presenter, SceneObject answer)
    {
        presenter.OnTap(answer.Require<InteractionManager>().Tap).Sound = null;
        presenter.Tag = Scenery.PointerOnly;
    }
}
