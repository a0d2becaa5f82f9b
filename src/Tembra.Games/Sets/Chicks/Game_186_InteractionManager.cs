using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Chicks;

/// <summary>A kind of chick, of which the child drags copies; or the handle, which is pulled by pressing it.</summary>
public sealed class Game_186_InteractionManager : CopySource<Game_186_ChallengeController>
{
    private bool IsHandle => Owner == Game.HandleObj;

    public override void Press()
    {
        if (IsHandle)
            Tap();
        else
            base.Press();
    }

    /// <summary>Enter on the handle is a tap without a press.</summary>
    public override void Tap()
    {
        if (IsHandle && CanBeDragged && Game.IsButtonIn)
            Game.CheckPattern();
    }

    protected override void Deliver(SceneObject thing)
    {
        Game.CheckChickObject(sequanceId, thing);
        Game.FadeOptionObject(1);
    }
}
