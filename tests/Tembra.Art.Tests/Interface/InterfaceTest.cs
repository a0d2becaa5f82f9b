/*
 * Gives each test class its own headless host and puts the given controls in a column 400 wide at
 * the top left, a width and place on which the tests' expected coordinates depend.
 */
using Tembra.Engine.UI;
using Tembra.Headless;

namespace Tembra.Art.Tests.Interface;

/// <summary>A running engine that shows a column of controls.</summary>
public abstract class InterfaceTest : IDisposable
{
    protected TestHost App { get; } = new();

    public void Dispose() => App.Dispose();

    protected Canvas Show(params Element[] elements)
    {
        var canvas = new Canvas
        {
            Children =
            [
                new Column
                {
                    Width = 400,
                    Anchor = Anchor.TopLeft,
                    Children = elements,
                },
            ],
        };
        App.Load(() => new SceneObject("Canvas").Add(canvas));
        return canvas;
    }
}
