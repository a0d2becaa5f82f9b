namespace Tembra.Games.Guided.Game611;

/// <summary>Rocks the object that the timeline names, from its second request on.</summary>
public sealed class LateHint(Wiggler wiggles)
{
    private bool wasRequested;
    private SceneObject? infinitewigglingObj;

    public void Request(SceneObject obj)
    {
        if (!wasRequested)
            wasRequested = true;
        else if (obj != infinitewigglingObj)
            wiggles.Rock(infinitewigglingObj = obj);
    }

    public void Stop()
    {
        if (infinitewigglingObj is not null)
            wiggles.Stop(infinitewigglingObj);
        infinitewigglingObj = null;
    }
}
