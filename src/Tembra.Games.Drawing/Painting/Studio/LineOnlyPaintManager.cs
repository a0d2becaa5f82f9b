namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>The paint manager of a game without tools: all it does is give the line its width.</summary>
/// <param name="isOpportunityLine">The line's scale.</param>
public abstract class LineOnlyPaintManager(float isOpportunityLine) : Component
{
    public LineConfig lineConfig = null!;

    protected override void OnEnable() => StaticGameValues.StampTouch();

    protected override void OnStart() => lineConfig.Scale = isOpportunityLine;
}
