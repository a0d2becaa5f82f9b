using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game539;

/// <summary>Options on backgrounds, with no hint but what the timeline gives.</summary>
public sealed class Override_GP_Game_539_ChallengeController : BackgroundController<GP_Game_539_BackGroundSprite>
{
    private SceneObject? infinitewigglingObj;

    public void InfiniteWiggleObject(SceneObject obj)
    {
        StopInfinteWiggle();
        Wiggles.Rock(infinitewigglingObj = obj);
    }

    public void StopInfinteWiggle()
    {
        if (infinitewigglingObj is not null)
            Wiggles.Stop(infinitewigglingObj);
        infinitewigglingObj = null;
    }
}

public sealed class GP_Game_539_BackGroundSprite : BackGroundSprite;
