namespace Tembra.Games.Guided.Game596;

/// <summary>The focus frame is drawn in front of the whole playground.</summary>
public sealed class Override_GP_Game_596_SpriteBorder : SpriteBorder
{
    protected override void Arrange(FocusFrame frame, Renderer picture) =>
        (frame.SortingLayer, frame.Order) = (SortingLayer.Foreground, picture.Order);
}
