namespace Tembra.Games.Guided.Game169;

/// <summary>A sock, the green button, or a slot that gives its sock back.</summary>
public sealed class GP_Game169InteractionManager : GameOption<GP_Game_169_OverrideScript>
{
    public InteractionType objInteractionType = InteractionType.GreenButton;

    /// <summary>For a slot, its number.</summary>
    public int targetOptionID;

    /// <summary>For a sock, the slot that holds it; -1 for none.</summary>
    public int placedAtPosition = -1;

    public enum InteractionType
    {
        TargetObj,

        /// <summary>The green button, or a sock.</summary>
        GreenButton,
    }

    protected override bool TakesTap => Owner.IsActive && StaticGameValues.CanClickGameOptions;

    /// <summary>A sock may as well be pulled into the box.</summary>
    public override void Release()
    {
        base.Release();
        var isSock = objInteractionType == InteractionType.GreenButton && Owner != Game.activeGreenButton;
        if (isSock && Game.socketBox.IsPulledOnto())
            Tap();
    }

    protected override void SubmitTap()
    {
        if (objInteractionType == InteractionType.TargetObj)
            Game.TargetObjectRemoval(targetOptionID);
        else if (Game.isGreenButtonActive)
            base.SubmitTap();
        else if (Owner != Game.activeGreenButton)
            Game.CheckSocksOrder(sequanceId);
    }
}
