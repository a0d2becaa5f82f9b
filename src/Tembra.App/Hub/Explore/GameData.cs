using Tembra.Art.Speech;

namespace Tembra.App.Hub.Explore;

/// <summary>One scene of one game in one language, with its place in the curriculum.</summary>
/// <param name="skillLevel">The label of its button.</param>
/// <param name="gameType">The session type under which the catalogue finds it.</param>
public sealed record GameData(
    int gameID,
    int gameType,
    string gameName,
    string gameDescription,
    string skillLevel,
    string domain,
    string strand,
    string subDomain,
    Language language,
    string sceneName
);
