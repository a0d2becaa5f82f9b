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

    /// <summary>A sock may as well be pulled into the box and out of it, or to the one that matches it.</summary>
    public override void Release()
    {
        base.Release();
        var wasInBox = objInteractionType == InteractionType.TargetObj;
        if (Pointer.IsTap && !wasInBox && Owner != Game.activeGreenButton && !StaticGameValues.CanClickGameOptions)
            Game.TakeNext(this);
        if (Pointer.IsTap || Owner == Game.activeGreenButton)
            return;
        // Who brings the pair to the button hands it in.
        if (wasInBox && Game.isGreenButtonActive && Game.activeGreenButton.IsPulledOnto())
            Game.activeGreenButton.Require<GP_Game169InteractionManager>().Tap();
        else if (Game.socketBox.IsPulledOnto() != wasInBox)
            Tap();
        else if (!wasInBox)
            Game.PutTogether(this);
    }

    protected override void SubmitTap()
    {
        if (objInteractionType == InteractionType.TargetObj)
        {
            // Whoever touches the pair only shows it.
            if (Pointer.IsTap && Game.HasPair)
                PointedAt.Answer();
            else
                Game.TargetObjectRemoval(targetOptionID);
        }
        else if (Owner != Game.activeGreenButton)
        {
            if (Game.IsOfPair(this) || !SlidingFinger.HasStruck(Owner))
                Game.Choose(this);
        }
        else if (Game.isGreenButtonActive)
            base.SubmitTap();
    }
}
