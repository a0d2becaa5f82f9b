namespace Tembra.Games.Guided.Game138;

/// <summary>The tray of one opportunity.</summary>
public sealed class OpportunityData : TraySlots
{
    /// <summary>The whole row, with what lay there from the start.</summary>
    public required SceneObject[] allItemsOnTray;

    public required double beforeADragPromptTiming;
    public required double beforeBDragPromptTiming;
    public required double afterADragContinue;
    public required double wrongAnswerPromptTiming;
    public required AudioClip typeAClip;
    public required AudioClip typeBClip;

    // The hands that show the first item and the others, in the opportunities that have them.
    public SpriteRenderer? tutHand1;
    public SpriteRenderer? tutHand2;

    public void RemoveFromTrayGP(TrayItem item) => Free(item);
}
