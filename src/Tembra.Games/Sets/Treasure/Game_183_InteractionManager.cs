using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Treasure;

/// <summary>A kind of treasure, of which the child drags copies.</summary>
public sealed class Game_183_InteractionManager : CopySource<Game_183_ChallengeController>
{
    protected override void Deliver(SceneObject thing)
    {
        Game.FadeOptionObject(1);
        Game.CheckTresureObject(sequanceId, thing);
    }
}
