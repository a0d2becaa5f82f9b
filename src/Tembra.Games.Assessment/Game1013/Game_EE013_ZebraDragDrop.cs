using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Assessment.Game1013;

/// <summary>A zebra on the bank, which goes into the pond or the barn, whichever the round asks for.</summary>
public sealed class Game_EE013_ZebraDragDrop : ZebraDrag<Game_EE013_OverrideZebraManager>
{
    private bool isInsideBarn => IsOver(Paddock.BarnName);

    protected override bool Deliver()
    {
        if (isInsidePool && managerInstance.pondOpportunity)
            managerInstance.DropZebraIntoPOND();
        else if (isInsideBarn && managerInstance.barnOpportunity)
            managerInstance.DropZebraIntoBARN();
        else
            return false;
        return true;
    }
}
