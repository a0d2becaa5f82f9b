using Tembra.Games.Sets.ThreeStages;

namespace Tembra.Games.Guided.Game393;

/// <summary>
/// Tapped in the first stage and dragged after it. A wrong option also counts as chosen when the host is given it.
/// </summary>
public sealed class GP_Game_393InteractionManager : TouchLoggingOption<GP_Game_393ChallengeController>
{
    /// <summary>How many things lie on it, which a child may count before she chooses it.</summary>
    public int Things { get; init; }

    protected override bool IsDraggable => Game.GameType == GameCatagoryType.DragDrop;

    protected override void OnStart()
    {
        base.OnStart();
        // Since it is carried later, each tap would count.
        if (Things > 0)
            IsMeant = IsChosen;
    }

    protected override void PickUp()
    {
        Owner.Part(OptionPart.Mark).Active = false;
        base.PickUp();
    }

    public override void Release()
    {
        if (!StaticGameValues.CanClickGameOptions && Things > 0)
            Game.ChooseEarly(sequanceId);
        base.Release();
    }

    private bool IsChosen(InteractionManager pizza)
    {
        if (!AwaitsTap || Pointer.TakenByKey is not null || (Option!.IsCorrect && !Pointer.IsTap))
            return true;
        if (Pointer.IsTap)
            World.Find<CountedAnswers>()!.Touch(Owner, Things, Option.IsCorrect, Tap);
        return false;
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
