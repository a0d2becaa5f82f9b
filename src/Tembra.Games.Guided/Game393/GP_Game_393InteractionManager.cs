using Tembra.Games.Guided.Sets.ThreeStages;

namespace Tembra.Games.Guided.Game393;

/// <summary>
/// Tapped in the first stage and dragged after it. A wrong option also counts as chosen when the host is given it.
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
        if (Option!.IsCorrect || zone != Game.qaroUIObject)
        {
            base.Drop(zone);
            return;
        }

        Game.SendHome(Owner, reopenInput: false);
        Game.CheckForCorrectAnswer(sequanceId);
    }
}
