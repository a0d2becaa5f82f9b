using Tembra.Games.Sets.ThreeStages;

namespace Tembra.Games.Guided.Game393;

/// <summary>
/// Tapped in the first stage and dragged after it. A wrong option counts as chosen even when let go beside its target.
/// </summary>
public sealed class GP_Game_393InteractionManager : TouchLoggingOption<GP_Game_393ChallengeController>
{
    protected override bool IsDraggable => Game.GameType == GameCatagoryType.DragDrop;

    protected override void PickUp()
    {
        Owner.Part(OptionPart.Mark).Active = false;
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        if (Option!.IsCorrect || (zone is not null && zone != Game.qaroUIObject))
        {
            base.Drop(zone);
            return;
        }

        Game.SendHome(Owner, reopenInput: false);
        Game.CheckForCorrectAnswer(sequanceId);
    }
}
