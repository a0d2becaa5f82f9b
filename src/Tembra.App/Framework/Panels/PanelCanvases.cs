using Tembra.Engine.UI;

namespace Tembra.App.Framework.Panels;

/// <summary>Places the canvas on its object in front of the game, but under the game's own controls.</summary>
public abstract class ForegroundCanvas(int order) : Component
{
    protected override void OnStart()
    {
        if (Get<Canvas>() is { } canvas)
            (canvas.SortingLayer, canvas.Order) = (SortingLayer.Foreground, order);
    }
}

public sealed class SkillCheckPopUpUIController() : ForegroundCanvas(order: -2);
