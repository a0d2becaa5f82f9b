/*
 * Duplicates a scene object with its components and children so that references within the tree
 * lead into the copy. Copy first lets CopyTree build the whole tree and note each original with
 * its twin, then Redirect rewrites the reference fields of the new components through Counterpart.
 * Both passes share the copies map, which is not cleared, so each copying needs a Cloner of its
 * own.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tembra.Engine.Scenes;

/// <summary>
/// Copies a tree of objects. Lists and arrays are copied; other things outside the tree are shared. A reference that
/// cannot be led over to the copy, as in a dictionary or in what a lambda has captured, is an error.
/// </summary>
internal sealed class Cloner
{
    private const BindingFlags OwnFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public SceneObject Copy(SceneObject source, SceneObject? parent)
    {
        // The whole tree must exist before any field is led over, since a component may refer to
        // one that is copied after it.
        var root = CopyTree(source, parent);
        root.Name += "(Clone)";
        foreach (var component in copies.Values.OfType<Component>())
        {
            Redirect(component);
            component.OnCloned();
        }
        return root;
    }

    private SceneObject CopyTree(SceneObject source, SceneObject? parent)
    {
        // Taken before the copy is made, so a copy placed under its own source is not met as one
        // more child.
        var children = source.Children.ToArray();
        var copy = source.BareCopy(parent);
        copies[source] = copy;
        foreach (var component in source.Components)
            copies[component] = copy.Add(component.Duplicate());
        foreach (var child in children)
            CopyTree(child, copy);
        return copy;
    }

    private void Redirect(Component component)
    {
        // Reflection leaves a base class's private fields out of a derived type's, so each level
        // is visited. Component itself is skipped: Duplicate has reset its owner and routines.
        for (var type = component.GetType(); type != typeof(Component); type = type.BaseType!)
            foreach (var field in type.GetFields(OwnFields).Where(field => !field.FieldType.IsValueType))
                field.SetValue(component, Counterpart(field.GetValue(component)));
    }

    /// <summary>
    /// Items of lists and arrays come back through here, nested ones too. The new list is not noted
    /// in copies, so one held by two fields becomes two.
    /// </summary>
    private object? Counterpart(object? value) =>
        value switch
        {
            null => null,
            _ when copies.TryGetValue(value, out var copy) => copy,
            Delegate handlers => Delegate.Combine([.. handlers.GetInvocationList().Select(Rebind)]),
            Array { Rank: 1 } array => RedirectItems((Array)array.Clone()),
            IList when Is(value, typeof(List<>)) => RedirectItems((IList)CopyCollection(value)),
            _ when Is(value, typeof(Dictionary<,>)) || Is(value, typeof(HashSet<>)) => CopyCollection(Unlinked(value)),
            _ => value,
        };

    private Delegate Rebind(Delegate handler)
    {
        if (handler.Target is not { } target)
            return handler;
        if (copies.TryGetValue(target, out var copy))
            return Delegate.CreateDelegate(handler.GetType(), copy, handler.Method);
        // A lambda that captures only its component has that as target and is rebound above. One
        // that also captures a local targets a closure, which stays shared and so is checked.
        if (target.GetType() is var closure && closure.IsDefined(typeof(CompilerGeneratedAttribute)))
            StayOutside(closure.GetFields(OwnFields).Select(captured => captured.GetValue(target)));
        return handler;
    }

    private object Unlinked(object collection)
    {
        if (collection is IDictionary map)
            StayOutside(map.Keys.Cast<object>().Concat(map.Values.Cast<object>()));
        else
            StayOutside(((IEnumerable)collection).Cast<object>());
        return collection;
    }

    private void StayOutside(IEnumerable<object?> things)
    {
        if (things.FirstOrDefault(thing => thing is not null && copies.ContainsKey(thing)) is { } inside)
            throw new InvalidOperationException($"A copy would go on using the original's {inside.GetType().Name}.");
    }

    private IList RedirectItems(IList items)
    {
        // Writes in place, so callers pass a fresh copy and the original keeps its items.
        for (var i = 0; i < items.Count; i++)
            items[i] = Counterpart(items[i]);
        return items;
    }

    private static bool Is(object value, Type definition) =>
        value.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == definition;

    private static object CopyCollection(object collection) =>
        Activator.CreateInstance(collection.GetType(), collection)!;
}
