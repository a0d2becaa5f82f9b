namespace Tembra.Server.Web;

/// <summary>
/// A request that the backend will not carry out. Its message is meant for the user, and nothing is changed.
/// </summary>
internal sealed class Refusal(int code, string message) : Exception(message)
{
    public int Code => code;

    public static Refusal Invalid(string message) => new(400, message);

    public static Refusal SignIn(string message) => new(401, message);

    public static Refusal NotYours(string what) => new(403, $"You do not have access to this {what}.");
}
