namespace Tembra.Games.Sets.Presenters;

public static class Presenters
{
    /// <summary>Has a tap on whoever shows an answer, such as the frog below a bubble, count as one on the answer.</summary>
    public static void Presents(this SceneObject presenter, SceneObject answer)
    {
        if (presenter.Get<Collider>() is null)
            presenter.Touchable();
        presenter.Add(new Tappable { Tapped = answer.Require<InteractionManager>().Tap, Sound = null });
        presenter.Tag = Scenery.PointerOnly;
    }
}
