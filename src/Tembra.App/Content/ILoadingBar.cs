namespace Tembra.App.Content;

/// <summary>A bar that shows content being cached.</summary>
public interface ILoadingBar
{
    const string Heading = "Loading, please wait.";
    const string Description = "Caching Tembra experiences…";

    /// <summary>Shows the bar, empty.</summary>
    void Begin();

    void MoveTo(float fraction);

    void End();
}
