namespace Tembra.Engine.Scenes;

/// <summary>The components that get one frame hook. They may come and go while the hook is being run.</summary>
internal sealed class ComponentList
{
    private readonly List<Component?> members = [];
    private bool hasGaps;

    public void Set(Component component, bool isMember)
    {
        if (isMember)
        {
            members.Add(component);
        }
        else if (members.IndexOf(component) is >= 0 and var index)
        {
            members[index] = null;
            hasGaps = true;
        }
    }

    public void Run(Hook hook)
    {
        if (hasGaps)
            members.RemoveAll(static member => member is null);
        hasGaps = false;

        for (int i = 0, count = members.Count; i < count; i++)
            if (members[i] is { HasStarted: true } member)
                member.Invoke(hook);
    }
}
