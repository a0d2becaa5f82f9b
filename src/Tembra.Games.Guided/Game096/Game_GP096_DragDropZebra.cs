using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Guided.Game096;

/// <summary>A zebra on the bank, which goes into the pond.</summary>
public sealed class Game_GP096_DragDropZebra : ZebraDrag<Game_GP096_OverRideZebraManager>
{
    protected override bool Deliver()
    {
        if (!isInsidePool)
            return false;
        managerInstance.DropZebra();
        return true;
    }
}
