namespace Tembra.Games.Drawing.HintObject;

/// <summary>Each drawing goes to the gallery at once, and then fades from the canvas.</summary>
public abstract class HintObjectDrawingManager : OpportunityDrawingManager
{
    protected override float? LineScale => 0.93f;
    protected override bool ClearsWithFade => true;
    protected override bool LoadsResultsAtOnce => true;
}
