namespace Brevane.Tarnwick.Data.Models;

/// <summary>What an ability sends out.</summary>
/// <param name="ProjectileId">The name of its template.</param>
public sealed record ProjectileModel(string ProjectileId, float Speed);
